/*
 * Archives and restores members, and writes the new state into the cached profile once the server
 * has answered. Both hooks go through `setState`, which does nothing when the answer holds no id,
 * so a result without a member leaves the cache as it was.
 */
import type { ApolloCache } from '@apollo/client';
import {
  ArchiveMemberMutation,
  UnarchiveMemberMutation,
} from '#/features/people/ArchiveMemberOperations.generated';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { UserProfile } from '#/graphql/fragments/profiles.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import type { UserState } from '#/graphql/schema.generated';

export const ArchiveMemberNorkMutation = NorkMutation.Make({ Mutation: ArchiveMemberMutation });
export const UnarchiveMemberNorkMutation = NorkMutation.Make({ Mutation: UnarchiveMemberMutation });

/** The answer is only the member's id. The lists follow the state. */
const setState = (cache: ApolloCache, id: string | null | undefined, state: UserState) =>
  id && CacheRecords.updateFragment(cache, UserProfile, id, (profile) => ({ ...profile, state }));

export const useArchiveMember = () =>
  ArchiveMemberNorkMutation.use({
    // The state is supplied here because the answer doesn't contain it; each hook must pass the
    // one that matches its mutation.
    update: (cache, { archiveMember }) => setState(cache, archiveMember?.result, 'DEACTIVATED'),
  });

export const useUnarchiveMember = () =>
  UnarchiveMemberNorkMutation.use({
    update: (cache, { unarchiveMember }) => setState(cache, unarchiveMember?.result, 'ACTIVE'),
  });
