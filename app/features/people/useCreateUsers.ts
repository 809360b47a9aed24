import { CreateUsersNorkMutation } from '#/features/people/CreateUsersNorkMutation';
import { missingEmailVariables } from '#/features/people/missingEmailVariables';
import { CachedList } from '#/graphql/cache/CachedList';
import { UsersQuery } from '#/graphql/SharedOperations';

/** Adds people to the workspace, and shows them in the schedule that they join, or at the end of the people list. */
export function useCreateUsers(scheduleId?: string) {
  return CreateUsersNorkMutation.use({
    // Their places in the schedule have ids that only the server knows.
    refetchQueries: scheduleId ? ['ScheduleQuery'] : undefined,
    update(cache, { createUsers }) {
      const users = createUsers?.result ?? [];
      if (!scheduleId) CachedList.of(cache, UsersQuery).add(users, 'end');
      const withoutEmail = users.filter(({ dataState }) => dataState === 'EMAIL_MISSING');
      CachedList.of(cache, UsersQuery, missingEmailVariables).add(withoutEmail, 'end');
    },
  });
}
