/*
 * Gathers the queries and mutations for single posts and their comments, and ties the creation of
 * a post to the list it belongs on. The mutations check their payload in one shared way, except
 * for viewing, which is made without that check.
 */
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { MessageBoardPostsQuery } from '#/features/message_boards/MessageBoardOperations.generated';
import {
  ConfirmMessageBoardPostMutation,
  CreateMessageBoardPostMutation,
  DestroyMessageBoardPostMutation,
  MessageBoardPostCommentsQuery,
  MessageBoardPostQuery,
  UnconfirmMessageBoardPostMutation,
  UpdateMessageBoardPostMutation,
  ViewMessageBoardPostMutation,
} from '#/features/message_boards/MessageBoardPostOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

const getErrors = MutationPayload.requireResult;

const CreateMessageBoardPostNorkMutation = NorkMutation.Make({
  Mutation: CreateMessageBoardPostMutation,
  getErrors,
});

export const MessageBoardPostOperations = {
  MessageBoardPostNorkQuery: NorkQuery.Make({ Query: MessageBoardPostQuery }),
  MessageBoardPostCommentsNorkQuery: NorkQuery.MakeConnection({ Query: MessageBoardPostCommentsQuery }),
  CreateMessageBoardPostNorkMutation,
  UpdateMessageBoardPostNorkMutation: NorkMutation.Make({
    Mutation: UpdateMessageBoardPostMutation,
    getErrors,
  }),
  ViewMessageBoardPostNorkMutation: NorkMutation.Make({ Mutation: ViewMessageBoardPostMutation }),
  ConfirmMessageBoardPostNorkMutation: NorkMutation.Make({
    Mutation: ConfirmMessageBoardPostMutation,
    getErrors,
  }),
  UnconfirmMessageBoardPostNorkMutation: NorkMutation.Make({
    Mutation: UnconfirmMessageBoardPostMutation,
    getErrors,
  }),
  DestroyMessageBoardPostNorkMutation: NorkMutation.Make({
    Mutation: DestroyMessageBoardPostMutation,
    getErrors,
  }),
  // Needs the board's id because this refetch names one exact list by its variables: for board "7"
  // they are { filter: { messageBoardIds: ["7"] } }. The board screen takes its variables from the
  // same postsOf, so both mean the same list. With a filter of another shape, a different list
  // would be fetched and the open one would lack the new post.
  useCreateMessageBoardPost: (boardId: string) =>
    CreateMessageBoardPostNorkMutation.use({
      refetchQueries: [{ query: MessageBoardPostsQuery, variables: MessageBoardOperations.postsOf(boardId) }],
    }),
};
