import { OpenShiftsNorkQuery } from '#/features/shifts/open_shifts/OpenShiftsOperations';
import type { Bounds } from '#/features/shifts/sections/ScheduleDays';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { useRefreshRights } from '#/session/Nork__WhoAmI_Provider';

/** The shifts without an assignee in the schedules that one belongs to, and in the one that one has come from. */
export function useOpenShifts(bounds: Bounds, schedule?: { id: string }) {
  const own = CurrentUserHooks.useBuildScheduleIdsVariable()('member');
  const scheduleIds = own && schedule ? [...new Set([...own, schedule.id])] : own;
  const query = OpenShiftsNorkQuery.use({ filter: { scheduleIds, userIds: ['NULL'], ...bounds } });
  const refreshRights = useRefreshRights();
  function refetch() {
    // Somebody may have put the person into another schedule.
    refreshRights();
    return query.refetch();
  }
  return { ...query, refetch };
}
