import { useMemo } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { ClockHooks } from '#/core/time/ClockHooks';
import { wholeDays } from '#/core/time/wholeDays';
import { LeaveVariables } from '#/features/leave_requests/LeaveRequestsListQuery';
import { MyShiftsNorkQuery } from '#/features/shifts/MyShiftsOperations';
import { type Bounds, type DayWindow, ScheduleDays } from '#/features/shifts/sections/ScheduleDays';
import { useNextShifts } from '#/features/time_clock/useNextShifts';
import type { FullShift, Group } from '#/graphql/Fragments';
import { GroupsNorkQuery } from '#/graphql/SharedOperations';
import type { ShiftFilter, ShiftState } from '#/graphql/schema.generated';
import { overtime } from '#/rules/overtime';
import { Periods } from '#/rules/Periods';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

export type MyShiftsFilterRecord = Bounds & { shiftStates?: ShiftState[] };

const publishedStates: ShiftState[] = [
  'ASSIGNED',
  'CONFIRMED',
  'REJECTED',
  'READY',
  'LATE',
  'ABSENT',
  'ON_SHIFT',
  'ON_BREAK',
  'FINISHED',
  'PROCESSED',
];
const startedStates: ShiftState[] = ['ON_SHIFT', 'ON_BREAK', 'UNFINISHED'];
/** To the server a shift also stays ready after its end, while it is worked on the clock of another one. */
const currentStates: ShiftState[] = ['READY', ...startedStates];
const noGroups: readonly Group[] = [];

/** Whether somebody works a shift, also on the clock of another one: the server lists it in any week. */
const isWorked = (shift: FullShift, shifts: readonly FullShift[]): boolean =>
  shifts.some(
    (other) =>
      startedStates.some((state) => state === other.state) &&
      (other === shift ||
        overtime.isWorkedOn({ shift: other, punches: other.timeCard?.punches ?? [] }, shift)),
  );

/**
 * The phone's today and the company's, the earlier one first. Where somebody works in another time zone than the
 * company's they differ for some hours, and the next shift can lie on either.
 */
function useOwnToday(timeAt = (now: Date) => now): DayWindow {
  const here = ClockHooks.useByClock((now) => CalendarDay.of(timeAt(now)));
  const company = CalendarDay.of(CurrentWorkspaceHooks.useWorkspaceToday(timeAt));
  return useMemo(() => {
    const [start, end] = here < company ? [here, company] : [company, here];
    return { start: CalendarDay.toDate(start), end: CalendarDay.toDate(end) };
  }, [here, company]);
}

/** The week of `useOwnToday`, or both where the two days lie in different ones. */
function useOwnWeek(): DayWindow {
  const { start, end } = useOwnToday();
  return useMemo(
    () => ({ start: ScheduleDays.weekWindow(start).start, end: ScheduleDays.weekWindow(end).end }),
    [start, end],
  );
}

/** The positions that one holds; none until they are loaded. */
function useCurrentUserGroups(): readonly Group[] {
  const { id: userId } = CurrentUserHooks.useCurrentUser();
  return GroupsNorkQuery.use({ filter: { userId } }).item?.userGroups ?? noGroups;
}

/**
 * One's own shifts, approved leave, unavailability and the schedule photos (`items1` to `items4`), from `start` to `end`
 * or as the filter says. Without a filter a shift that is worked, or was never finished, is listed however old it is,
 * and while the list can't be loaded, the prefetched next shifts stand in: they are the way to the time clock.
 */
function useMySchedulesQuery(start: Date, end: Date, filter?: MyShiftsFilterRecord) {
  const { id: userId } = CurrentUserHooks.useCurrentUser();
  const userIds = [userId];
  const { fromTime, toTime } = filter ?? wholeDays(start, end);
  const states: ShiftFilter = filter
    ? { shiftStates: filter.shiftStates }
    : {
        shiftStates: publishedStates,
        _or: [
          { userIds, shiftStates: currentStates },
          // One that was never confirmed stays so, too, while it is worked like that. Otherwise it is missed by then.
          { userIds, shiftStates: ['ASSIGNED'], toTime },
        ],
      };
  const query = MyShiftsNorkQuery.use({
    shiftFilter: { userIds, fromTime, toTime, ...states },
    availabilityFilter: { fromTime, toTime, employeeIds: userIds, original: false, type: 'UNAVAILABILITY' },
    leaveFilter: LeaveVariables.granted(userId, { fromTime, toTime }).filter,
    schedulePhotoFilter: { fromTime, toTime },
  });

  const needsStandIns = !filter && query.result.data === undefined;
  const nextShifts = useNextShifts(query.loading && !query.fetchingMore, needsStandIns);
  const standIns = needsStandIns ? nextShifts : undefined;
  const groups = useCurrentUserGroups();
  const items1 = useMemo(
    () =>
      standIns?.filter(
        (shift) =>
          isWorked(shift, standIns) ||
          Periods.touches({ ...shift, start: shift.startTime, end: shift.endTime }, fromTime, toTime),
      ) ??
      query.items1.filter(
        ({ state, group }) => state !== 'OPENING' || !group || groups.some(({ id }) => id === group.id),
      ),
    [standIns, fromTime, toTime, query.items1, groups],
  );
  return { ...query, items1 };
}

export const MyScheduleHooks = { useOwnToday, useOwnWeek, useMySchedulesQuery, useCurrentUserGroups };
