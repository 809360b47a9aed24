import { CreateUsersNorkMutation } from '#/features/people/CreateUsersNorkMutation';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { UsersQuery } from '#/graphql/SharedOperations';

/** Adds people to the workspace, and shows them in the schedule that they join, or at the end of the people list. */
export function useCreateUsers(scheduleId?: string) {
  return CreateUsersNorkMutation.use(
    scheduleId
      ? // Their places in the schedule have ids that only the server knows.
        { refetchQueries: ['ScheduleQuery'] }
      : {
          update: (cache, { createUsers }) =>
            CacheRecords.updateQuery(cache, UsersQuery, {}, ({ users }) => {
              const edges = createUsers?.result?.map((node) => ({ __typename: 'UserEdge' as const, node }));
              return edges && { users: { ...users, edges: [...(users.edges ?? []), ...edges] } };
            }),
        },
  );
}
