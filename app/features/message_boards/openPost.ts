/*
 * Opens a post's page and passes its board along, which spares that page a query for it.
 */
import type { FullMessageBoard } from '#/graphql/fragments/boards.generated';
import { navigate } from '#/navigation/api/navigate';

export const openPost = (messageBoard: FullMessageBoard, messageBoardPostId: string) =>
  navigate('MESSAGE_BOARD_POST_DETAIL_SCREEN', {
    headerBackTitle: messageBoard.name,
    messageBoard,
    messageBoardPostId,
  });
