import { missingEmailVariables } from '#/features/people/missingEmailVariables';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** How many people have no e-mail address, among those whose profile the person can change. */
export function useMissingEmailCount(): number {
  const scheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable()('manager');
  const filter = { ...missingEmailVariables.filter, ...(scheduleIds && { scheduleIds }) };
  return UsersNorkQuery.use({ filter }).result.data?.users.totalCount ?? 0;
}
