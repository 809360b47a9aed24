import { MessageBoardPostsQuery } from '#/features/message_boards/MessageBoardOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export const MessageBoardOperations = {
  MessageBoardPostsNorkQuery: NorkQuery.MakeConnection({ Query: MessageBoardPostsQuery }),
};
