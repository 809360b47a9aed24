import { useApolloClient } from '@apollo/client/react';
import { MemberLists } from '#/features/people/MemberLists';
import { UpdateUserNorkMutation } from '#/features/people/UpdateUserNorkMutation';
import type { User } from '#/graphql/fragments/users.generated';

/** Changes a member, and the lists that depend on what changed. `dataState` is theirs before the change. */
export function useUpdateUser(dataState?: User['dataState']) {
  const client = useApolloClient();
  return UpdateUserNorkMutation.use({
    update(cache, { updateUser }, { input }) {
      const user = updateUser?.result;
      if (!user) return;
      // Archived members are not counted as missing an address.
      if (dataState === 'EMAIL_MISSING' && user.dataState === 'COMPLETE' && user.state === 'ACTIVE') {
        MemberLists.complete(cache, user.id);
      }
      if (input.groupIds) void MemberLists.reloadPositions(client);
      if (input.scheduleIds) void MemberLists.reloadSchedules(client);
    },
  });
}
