import type { FullMessageBoard, FullMessageBoardPost } from '#/graphql/fragments/boards.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  MESSAGE_BOARD_SCREEN: { messageBoardId: string; messageBoardName: string };
  MESSAGE_BOARD_POST_DETAIL_SCREEN: { messageBoardPostId: string; messageBoard?: FullMessageBoard };
  NEW_MESSAGE_BOARD_SCREEN: NoParams;
  EDIT_MESSAGE_BOARD_SCREEN: { messageBoard?: FullMessageBoard };
  NEW_MESSAGE_BOARD_POST_SCREEN: { messageBoard: FullMessageBoard };
  EDIT_MESSAGE_BOARD_POST_SCREEN: {
    messageBoard?: FullMessageBoard;
    messageBoardPost?: FullMessageBoardPost;
  };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const messageBoardRoutes: RouteTable<Params> = {
  MESSAGE_BOARD_SCREEN: {
    stacks: ['main'],
    keyParam: 'messageBoardId',
    header: 'without line',
  },
  MESSAGE_BOARD_POST_DETAIL_SCREEN: {
    stacks: ['main'],
    keyParam: 'messageBoardPostId',
    header: 'without line',
  },
  NEW_MESSAGE_BOARD_SCREEN: {
    stacks: ['app'],
    title: 'new_message_board_screen.title',
  },
  EDIT_MESSAGE_BOARD_SCREEN: {
    stacks: ['app'],
    keyParam: 'messageBoard',
    title: 'message_board_screen.menu.edit',
  },
  NEW_MESSAGE_BOARD_POST_SCREEN: {
    stacks: ['app'],
    keyParam: 'messageBoard',
    title: 'new_message_board_post_screen.title',
  },
  EDIT_MESSAGE_BOARD_POST_SCREEN: {
    stacks: ['app'],
    keyParam: 'messageBoardPost',
    title: 'edit_message_board_post_screen.title',
  },
};
