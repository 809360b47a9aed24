import { useApolloClient } from '@apollo/client/react';
import {
  ArchiveMemberMutation,
  UnarchiveMemberMutation,
} from '#/features/people/ArchiveMemberOperations.generated';
import { MemberLists } from '#/features/people/MemberLists';
import { NorkMutation } from '#/graphql/NorkMutation';

export const ArchiveMemberNorkMutation = NorkMutation.Make({ Mutation: ArchiveMemberMutation });
export const UnarchiveMemberNorkMutation = NorkMutation.Make({ Mutation: UnarchiveMemberMutation });

export function useArchiveMember() {
  const client = useApolloClient();
  return ArchiveMemberNorkMutation.use({
    update(cache, { archiveMember }) {
      if (archiveMember?.result) MemberLists.setState(client, cache, archiveMember.result, 'DEACTIVATED');
    },
  });
}

export function useUnarchiveMember() {
  const client = useApolloClient();
  return UnarchiveMemberNorkMutation.use({
    update(cache, { unarchiveMember }) {
      if (unarchiveMember?.result) MemberLists.setState(client, cache, unarchiveMember.result, 'ACTIVE');
    },
  });
}
