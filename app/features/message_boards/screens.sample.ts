/*
 * Lists the board and post screens to show with sample data, each with the role that views it.
 * Parameters are functions of the sample data, so ids and records are looked up when a screen is
 * prepared and none is written down here.
 */
import { FullMessageBoard, FullMessageBoardPost } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

/**
 * Takes the argument type from the params function of one route; the helpers for the other routes
 * share it.
 */
type Data = Parameters<Extract<SampleScreen, { route: 'MESSAGE_BOARD_SCREEN' }>['params']>[0];

/**
 * The detail and the edit samples find the same post by this title.
 */
const allergens = { title: 'New allergen cards: please confirm' };

/**
 * Takes the name first and the data later: board('News') is itself the params function.
 */
const board =
  (name: string) =>
  ({ db, idOf }: Data) => ({
    messageBoardId: idOf(db.MessageBoard.find({ name })),
    messageBoardName: name,
  });
/**
 * Gives no board, so the page has to query it.
 */
const post = ({ db, idOf }: Data) => ({ messageBoardPostId: idOf(db.MessageBoardPost.find(allergens)) });
/**
 * These routes take a whole board and not an id, hence the read through the fragment.
 */
const news = ({ db, read }: Data) => ({
  messageBoard: read(FullMessageBoard, db.MessageBoard.find({ name: 'News' })),
});

export const screens: SampleScreen[] = [
  { route: 'MESSAGE_BOARD_SCREEN', as: 'employee', params: board('News') },
  { route: 'MESSAGE_BOARD_SCREEN', as: 'owner', state: 'empty', params: board('Management') },
  { route: 'MESSAGE_BOARD_POST_DETAIL_SCREEN', as: 'manager', params: post },
  {
    route: 'MESSAGE_BOARD_POST_DETAIL_SCREEN',
    as: 'owner',
    state: 'results',
    params: post,
    steps: ['acknowledgement_plural'],
  },
  { route: 'NEW_MESSAGE_BOARD_SCREEN', as: 'owner' },
  { route: 'EDIT_MESSAGE_BOARD_SCREEN', as: 'manager', params: news },
  { route: 'NEW_MESSAGE_BOARD_POST_SCREEN', as: 'shiftPlanner', params: news },
  {
    route: 'EDIT_MESSAGE_BOARD_POST_SCREEN',
    as: 'owner',
    // The edit screen needs both records, so the post is added to what news returns.
    params: (data) => ({
      ...news(data),
      messageBoardPost: data.read(FullMessageBoardPost, data.db.MessageBoardPost.find(allergens)),
    }),
  },
];
