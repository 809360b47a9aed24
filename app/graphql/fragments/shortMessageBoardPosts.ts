import type {
  FullMessageBoardPost,
  MessageBoardPost,
  ShortMessageBoardPost,
} from '#/graphql/fragments/boards.generated';

/** What the access policy of a post asks for. */
export const toShortMessageBoardPost = ({
  __typename,
  id,
  author,
}: MessageBoardPost): ShortMessageBoardPost => ({
  __typename,
  id,
  author,
});

export const fullToShortMessageBoardPost = ({
  __typename,
  id,
  author,
}: FullMessageBoardPost): ShortMessageBoardPost => ({ __typename, id, author });
