import type { ApolloCache } from '@apollo/client';
import { CachedList } from '#/graphql/cache/CachedList';
import { userFromWhoami } from '#/graphql/fragments/userFromWhoami';
import { NorkMutation } from '#/graphql/NorkMutation';
import { CreateCommentNorkMutation } from '#/graphql/SharedOperations';
import type { CreateCommentMutationVariables } from '#/graphql/SharedOperations.generated';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** The record that is commented on. */
export type Commentable = Pick<CreateCommentMutationVariables['input'], 'commentableType' | 'commentableId'>;

/** A record's cached thread, whichever query has read it. */
const inCache = (cache: ApolloCache, { commentableType, commentableId }: Commentable) =>
  CachedList.all<Commentable>(
    cache,
    'comments',
    (list) => list.commentableType === commentableType && list.commentableId === commentableId,
  );

/** The new comment stands at the end of its thread at once. `onAdded` changes what else in the cache follows from it. */
function useCreate(onAdded?: (cache: ApolloCache) => void) {
  const me = CurrentUserHooks.useCurrentUser();
  return CreateCommentNorkMutation.use({
    optimisticResponse: ({ input }) => ({
      createComment: {
        __typename: 'CreateCommentPayload',
        errors: [],
        result: {
          __typename: 'Comment',
          id: NorkMutation.buildOptimisticResponseId(),
          author: userFromWhoami(me),
          content: input.content,
          systemGenerated: false,
          createdAt: new Date(),
          data: null,
        },
      },
    }),
    update(cache, { createComment }, { input }) {
      if (!createComment?.result) return;
      inCache(cache, input).add(createComment.result, 'end');
      onAdded?.(cache);
    },
  });
}

export const Comments = { inCache, useCreate };
