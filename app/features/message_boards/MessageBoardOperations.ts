/*
 * Gathers the board queries and mutations in one object, so that screens and menus take ready-made
 * operations from it. Creating, updating and destroying a board share one check of the payload,
 * and the two hooks add which lists are loaded again afterwards.
 */
import {
  CreateMessageBoardMutation,
  DestroyMessageBoardMutation,
  MessageBoardPostsQuery,
  MessageBoardQuery,
  MessageBoardsQuery,
  UpdateMessageBoardMutation,
} from '#/features/message_boards/MessageBoardOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

const getErrors = MutationPayload.requireResult;

const CreateMessageBoardNorkMutation = NorkMutation.Make({ Mutation: CreateMessageBoardMutation, getErrors });
const DestroyMessageBoardNorkMutation = NorkMutation.Make({
  Mutation: DestroyMessageBoardMutation,
  getErrors,
});

/** The variables of one board's list of posts. */
const postsOf = (boardId: string) => ({ filter: { messageBoardIds: [boardId] } });

export const MessageBoardOperations = {
  MessageBoardsNorkQuery: NorkQuery.Make({ Query: MessageBoardsQuery }),
  MessageBoardNorkQuery: NorkQuery.Make({ Query: MessageBoardQuery }),
  MessageBoardPostsNorkQuery: NorkQuery.MakeConnection({ Query: MessageBoardPostsQuery }),
  postsOf,
  CreateMessageBoardNorkMutation,
  UpdateMessageBoardNorkMutation: NorkMutation.Make({ Mutation: UpdateMessageBoardMutation, getErrors }),
  DestroyMessageBoardNorkMutation,
  useCreateMessageBoard: () => CreateMessageBoardNorkMutation.use({ refetchQueries: ['MessageBoardsQuery'] }),
  // Destroying a board names the lists of posts too, since its posts can stand on a list that is
  // still open; creating one changes the list of boards alone.
  useDestroyMessageBoard: () =>
    DestroyMessageBoardNorkMutation.use({ refetchQueries: ['MessageBoardsQuery', 'MessageBoardPostsQuery'] }),
};
