/*
 * Declares the routes of boards and posts: their parameters, the stack they belong to and how each
 * is presented. Params is the base of both halves. It is merged into the app's RouteParams, which
 * types the parameters elsewhere, and it types the table below, so a route has to be changed in
 * both places. The pages for reading are in the 'main' stack, and the forms for creating and
 * editing are in 'app'.
 */
import { Nork__MessageBoardScreen } from '#/features/message_boards/board/Nork__MessageBoardScreen';
import { Nork__EditMessageBoardScreen } from '#/features/message_boards/board_form/Nork__EditMessageBoardScreen';
import { Nork__NewMessageBoardScreen } from '#/features/message_boards/board_form/Nork__NewMessageBoardScreen';
import { Nork__MessageBoardPostDetailScreen } from '#/features/message_boards/post/Nork__MessageBoardPostDetailScreen';
import { Nork__EditMessageBoardPostScreen } from '#/features/message_boards/post_form/Nork__EditMessageBoardPostScreen';
import { Nork__NewMessageBoardPostScreen } from '#/features/message_boards/post_form/Nork__NewMessageBoardPostScreen';
import type { FullMessageBoard, FullMessageBoardPost } from '#/graphql/fragments/boards.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

/**
 * An optional parameter is one that its screen has to handle when it is absent.
 */
type Params = {
  MESSAGE_BOARD_SCREEN: { messageBoardId: string; messageBoardName: string };
  /**
   * Without a board the page finds it through the loaded post.
   */
  MESSAGE_BOARD_POST_DETAIL_SCREEN: { messageBoardPostId: string; messageBoard?: FullMessageBoard };
  NEW_MESSAGE_BOARD_SCREEN: NoParams;
  EDIT_MESSAGE_BOARD_SCREEN: { messageBoard?: FullMessageBoard };
  /**
   * Required, since the screen reads the board's id at once and has no state for a missing one.
   */
  NEW_MESSAGE_BOARD_POST_SCREEN: { messageBoard: FullMessageBoard };
  /**
   * With either record missing, the screen shows an error in place of the form.
   */
  EDIT_MESSAGE_BOARD_POST_SCREEN: {
    messageBoard?: FullMessageBoard;
    messageBoardPost?: FullMessageBoardPost;
  };
};

/**
 * Declaration merging: a key added to Params becomes part of the shared interface without an edit
 * there.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const messageBoardRoutes: RouteTable<Params> = {
  MESSAGE_BOARD_SCREEN: {
    stacks: ['main'],
    // Wrapped in a function, as on the other routes, so that the imported component is read when
    // the function is called and not while this module loads.
    screen: () => Nork__MessageBoardScreen,
    ground: 'systemGroupedBackground',
    keyParam: 'messageBoardId',
    header: 'without line',
  },
  MESSAGE_BOARD_POST_DETAIL_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__MessageBoardPostDetailScreen,
    keyParam: 'messageBoardPostId',
    header: 'without line',
  },
  NEW_MESSAGE_BOARD_SCREEN: {
    stacks: ['app'],
    // No keyParam here, because the route takes no parameters.
    screen: () => Nork__NewMessageBoardScreen,
    title: 'new_message_board_screen.title',
  },
  EDIT_MESSAGE_BOARD_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EditMessageBoardScreen,
    keyParam: 'messageBoard',
    title: 'message_board_screen.menu.edit',
  },
  NEW_MESSAGE_BOARD_POST_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewMessageBoardPostScreen,
    keyParam: 'messageBoard',
    title: 'new_message_board_post_screen.title',
  },
  EDIT_MESSAGE_BOARD_POST_SCREEN: {
    stacks: ['app'],
    // Keyed by the post, as two posts of one board would have the same messageBoard.
    screen: () => Nork__EditMessageBoardPostScreen,
    keyParam: 'messageBoardPost',
    title: 'edit_message_board_post_screen.title',
  },
};
