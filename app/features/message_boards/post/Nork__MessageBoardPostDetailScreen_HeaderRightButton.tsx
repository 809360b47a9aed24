/*
 * Builds the menu in the header of a post's page. Editing passes the loaded records on to the edit
 * screen, and deleting is left to useDeleteItem. Each entry has its own policy check, and a
 * refused one leaves false in the list in place of an item.
 */
import { DetailsActions } from '#/features/approvals/DetailsActions';
import { MessageBoardPostOperations } from '#/features/message_boards/MessageBoardPostOperations';
import { useDeleteItem } from '#/features/message_boards/useDeleteItem';
import type { FullMessageBoard, FullMessageBoardPost } from '#/graphql/fragments/boards.generated';
import { fullToShortMessageBoardPost } from '#/graphql/fragments/shortMessageBoardPosts';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

type Props = { board: FullMessageBoard; post: FullMessageBoardPost };

export function Nork__MessageBoardPostDetailScreen_HeaderRightButton({ board, post }: Props) {
  const can = PolicyHooks.useNorkMessageBoardPostPolicy(fullToShortMessageBoardPost(post), board);
  const destroyPost = MessageBoardPostOperations.DestroyMessageBoardPostNorkMutation.use();
  // Called on each render whatever the policy says, because it uses hooks; the check comes later,
  // in the list.
  const deleteItem = useDeleteItem('message', destroyPost, { messageBoardPostId: post.id });
  // The edit screen loads neither record by itself and shows an error if one is missing, so both
  // go along.
  const edit = () =>
    navigate('EDIT_MESSAGE_BOARD_POST_SCREEN', { messageBoardPost: post, messageBoard: board });
  return (
    <MoreMenu
      items={[
        can('update') && DetailsActions.editItem('message_board_post_screen.menu.edit', edit),
        can('destroy') && deleteItem,
      ]}
    />
  );
}
