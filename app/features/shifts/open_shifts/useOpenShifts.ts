import { OpenShiftsNorkQuery } from '#/features/shifts/open_shifts/OpenShiftsOperations';
import type { Bounds } from '#/features/shifts/sections/ScheduleDays';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** The shifts without an assignee in the schedules that one belongs to, and in the one that one has come from. */
export function useOpenShifts(bounds: Bounds, schedule?: { id: string }) {
  const own = CurrentUserHooks.useBuildScheduleIdsVariable()('member');
  const scheduleIds = own && schedule ? [...new Set([...own, schedule.id])] : own;
  return OpenShiftsNorkQuery.use({ filter: { scheduleIds, userIds: ['NULL'], ...bounds } });
}
