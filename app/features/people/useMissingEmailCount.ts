import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** How many people have no e-mail address, among those whose profile the person can change. */
export function useMissingEmailCount(): number {
  const scheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable()('manager');
  const query = UsersNorkQuery.use({ filter: { userDataStates: ['EMAIL_MISSING'], scheduleIds } });
  return query.result.data?.users.totalCount ?? 0;
}
