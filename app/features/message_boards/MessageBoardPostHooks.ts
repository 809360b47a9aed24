import type { ApolloCache } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { MessageBoardPostOperations } from '#/features/message_boards/MessageBoardPostOperations';
import type { FullMessageBoardPost } from '#/graphql/fragments/boards.generated';

/** Changes the one field, and leaves the rest of the record as it is cached. */
function addTo(cache: ApolloCache, id: string, field: string, step: number) {
  cache.modify({ id, fields: { [field]: (count) => Math.max(Number(count ?? 0) + step, 0) } });
}

/** The `onAdded` of the post's comment thread. */
const countComment = (cache: ApolloCache, postId: string) =>
  addTo(cache, `MessageBoardPost:${postId}`, 'commentsCount', 1);

/** Marks an unread post as read, once for each opening, as soon as it has been loaded. */
function useViewMessageBoardPost(post: FullMessageBoardPost | null | undefined) {
  const [view] = MessageBoardPostOperations.ViewMessageBoardPostNorkMutation.use({
    // The boards too: the post may have been read on another device, and left their counts already.
    refetchQueries: ['MessageBoardPostsQuery', 'MessageBoardsQuery'],
    update(cache, { viewMessageBoardPost }) {
      const boardId = viewMessageBoardPost?.result?.board.id;
      if (boardId) addTo(cache, `MessageBoard:${boardId}`, 'unreadMessagesCount', -1);
    },
  });
  // A query that was answered before the view can arrive after it, and say "unread" again.
  const viewedId = useRef<string>(undefined);
  const unreadId = post?.readAt ? undefined : post?.id;
  useEffect(() => {
    if (!unreadId || viewedId.current === unreadId) return;
    viewedId.current = unreadId;
    view({ variables: { input: { messageBoardPostId: unreadId } }, showErrors: false });
  }, [unreadId, view]);
}

export const MessageBoardPostHooks = { countComment, useViewMessageBoardPost };
