import { useApolloClient } from '@apollo/client/react';
import { MemberLists } from '#/features/people/MemberLists';
import { UpdateUserNorkMutation } from '#/features/people/UpdateUserNorkMutation';
import { ShiftRequestLists } from '#/features/shift_requests/ShiftRequestLists';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import type { User } from '#/graphql/fragments/users.generated';

/** Changes a member, and the lists that depend on what changed. `dataState` is theirs before the change. */
export function useUpdateUser(dataState?: User['dataState']) {
  const client = useApolloClient();
  const reloadShifts = ShiftLists.useReload();
  const reloadRequests = ShiftRequestLists.useReload();
  return UpdateUserNorkMutation.use({
    update(cache, { updateUser }, { input }) {
      const user = updateUser?.result;
      if (!user) return;
      // Archived members are not counted as missing an address.
      if (dataState === 'EMAIL_MISSING' && user.dataState === 'COMPLETE' && user.state === 'ACTIVE') {
        MemberLists.complete(cache, user.id);
      }
      if (input.groupIds) void MemberLists.reloadPositions(client);
      if (input.scheduleIds) {
        void MemberLists.reloadSchedules(client);
        // The coming shifts in a schedule that they have left are nobody's from then on.
        void reloadShifts();
        reloadRequests();
      }
    },
  });
}
