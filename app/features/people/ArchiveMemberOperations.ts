import { useApolloClient } from '@apollo/client/react';
import {
  ArchiveMemberMutation,
  UnarchiveMemberMutation,
} from '#/features/people/ArchiveMemberOperations.generated';
import { MemberLists } from '#/features/people/MemberLists';
import { ShiftRequestLists } from '#/features/shift_requests/ShiftRequestLists';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import { NorkMutation } from '#/graphql/NorkMutation';

export const ArchiveMemberNorkMutation = NorkMutation.Make({ Mutation: ArchiveMemberMutation });
export const UnarchiveMemberNorkMutation = NorkMutation.Make({ Mutation: UnarchiveMemberMutation });

/** The shifts that somebody was still to work are nobody's from then on, and what was asked about them ends. */
export function useArchiveMember() {
  const client = useApolloClient();
  const reloadShifts = ShiftLists.useReload();
  const reloadRequests = ShiftRequestLists.useReload();
  return ArchiveMemberNorkMutation.use({
    update(cache, { archiveMember }) {
      if (!archiveMember?.result) return;
      MemberLists.setState(client, cache, archiveMember.result, 'DEACTIVATED');
      reloadShifts();
      reloadRequests();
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
