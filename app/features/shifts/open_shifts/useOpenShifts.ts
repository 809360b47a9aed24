import { OpenShiftsNorkQuery } from '#/features/shifts/open_shifts/OpenShiftsOperations';
import type { Bounds } from '#/features/shifts/sections/ScheduleDays';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** The shifts without an assignee in the schedules that one belongs to. */
export function useOpenShifts(bounds: Bounds) {
  const scheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable()('member');
  return OpenShiftsNorkQuery.use({ filter: { scheduleIds, userIds: ['NULL'], ...bounds } });
}
