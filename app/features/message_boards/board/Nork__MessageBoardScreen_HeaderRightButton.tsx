/*
 * Fills the menu in a board's header with what the viewer may do there: write a post, edit the
 * board or delete it. The rights come from two policies, one for the board and one for its posts,
 * and the chosen entries open a form screen or run the deletion.
 */
import { DetailsActions } from '#/features/approvals/DetailsActions';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { useDeleteItem } from '#/features/message_boards/useDeleteItem';
import type { FullMessageBoard } from '#/graphql/fragments/boards.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

export function Nork__MessageBoardScreen_HeaderRightButton({ board }: { board: FullMessageBoard }) {
  const can = PolicyHooks.useNorkMessageBoardPolicy(board);
  const canPost = PolicyHooks.useNorkMessageBoardPostPolicy(undefined, board)('create');
  // Called whatever the viewer's rights are, because hooks can't be conditional. The right to
  // destroy decides only whether the prepared item enters the menu.
  const deleteItem = useDeleteItem('message_board', MessageBoardOperations.useDestroyMessageBoard(), {
    messageBoardId: board.id,
  });
  // A missing right leaves false in the place of its entry, so the order of the others stays
  // fixed.
  return (
    <MoreMenu
      items={[
        canPost && {
          title: t('message_board_screen.menu.create_message'),
          icon: <Nork__UI_Icon.PlusIcon width={28} height={28} fill="none" stroke="indigo" />,
          type_: 'primary',
          onPress: () => navigate('NEW_MESSAGE_BOARD_POST_SCREEN', { messageBoard: board }),
        },
        can('update') &&
          DetailsActions.editItem('message_board_screen.menu.edit', () =>
            navigate('EDIT_MESSAGE_BOARD_SCREEN', { messageBoard: board }),
          ),
        can('destroy') && deleteItem,
      ]}
    />
  );
}
