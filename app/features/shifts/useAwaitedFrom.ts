import { ClockHooks } from '#/core/time/ClockHooks';
import { wholeDays } from '#/core/time/wholeDays';
import { LeaveRequestsNorkQuery, LeaveVariables } from '#/features/leave_requests/LeaveRequestsListQuery';
import { MyScheduleHooks } from '#/features/shifts/my_schedule/MyScheduleHooks';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { awaitedFrom } from '#/rules/awaitedFrom';
import { stateByClock } from '#/rules/stateByClock';

/**
 * From when on the assignee is late for a shift. Their leave only matters once it has begun; one's own is cached with the
 * week's schedule, so that it counts without a connection, too.
 */
export function useAwaitedFrom(shift: FullShift): Date {
  const isLate = ClockHooks.useByClock(
    (now) => ['CONFIRMED', 'READY', 'LATE'].includes(shift.state) && stateByClock(shift, now) === 'LATE',
  );
  const { start, end } = MyScheduleHooks.useOwnWeek();
  const { items: leaves } = LeaveRequestsNorkQuery.use(
    LeaveVariables.granted(shift.assignee?.id ?? '', wholeDays(start, end)),
    { fetchPolicy: 'cache-first', skip: !isLate },
  );
  return awaitedFrom(shift, leaves);
}
