import { useApolloClient } from '@apollo/client/react';
import { type Commentable, Comments } from '#/features/messaging/comments/Comments';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { Comment } from '#/graphql/Fragments';
import { userFromWhoami } from '#/graphql/fragments/userFromWhoami';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { RandomId } from '#/graphql/RandomId';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** The content is English in every language, as the server writes it. */
export type SystemCommentEntry = { content: string; data?: Comment['data'] };

/** Puts what the server has noted about a change at the end of the cached thread, until that is next fetched. */
export function useAppendSystemComments(
  commentableType: Commentable['commentableType'],
  query: GraphQLDocument<unknown, { id: string }>,
) {
  const { cache } = useApolloClient();
  const me = CurrentUserHooks.useCurrentUser();
  return (commentableId: string, entries: readonly SystemCommentEntry[]) => {
    if (!CacheRecords.readQuery(cache, query, { id: commentableId })) return;
    const comments = entries.map(
      ({ content, data = null }): Comment => ({
        __typename: 'Comment',
        id: `local@${RandomId.make()}`,
        author: userFromWhoami(me),
        content,
        systemGenerated: true,
        createdAt: new Date(),
        data,
      }),
    );
    for (const comment of comments) CacheRecords.writeFragment(cache, Comment, comment);
    Comments.inCache(cache, { commentableType, commentableId }).add(comments, 'end');
  };
}
