/*
 * Wraps the create and destroy mutations so that their results are written into the cached
 * JoinCodeQuery, and a page that reads this query sees the change without a refetch. Both go
 * through one helper, with the new code or with null.
 */
import type { ApolloCache } from '@apollo/client';
import { JoinCodeOperations } from '#/features/sign_up/join_code/JoinCodeOperations';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import type { JoinCode } from '#/graphql/fragments/workspace.generated';

const { JoinCodeQuery, CreateJoinCodeNorkMutation, DestroyJoinCodeNorkMutation } = JoinCodeOperations;

function setCachedCode(cache: ApolloCache, joinCode: JoinCode | null): void {
  CacheRecords.updateQuery(cache, JoinCodeQuery, undefined, (data) => ({ ...data, joinCode }));
}

const useCreateJoinCode = () =>
  CreateJoinCodeNorkMutation.use({
    update(cache, { createJoinCode }) {
      // A payload without a result leaves the cached code as it was.
      if (createJoinCode?.result) setCachedCode(cache, createJoinCode.result);
    },
  });

const useDestroyJoinCode = () =>
  DestroyJoinCodeNorkMutation.use({
    update(cache, { destroyJoinCode }) {
      if (destroyJoinCode?.result) setCachedCode(cache, null);
    },
  });

export const JoinCodeHooks = { useCreateJoinCode, useDestroyJoinCode };
