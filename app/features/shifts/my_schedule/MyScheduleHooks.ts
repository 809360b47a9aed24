import { useMemo } from 'react';
import { MyShiftsNorkQuery } from '#/features/shifts/MyShiftsOperations';
import type { Bounds } from '#/features/shifts/sections/ScheduleDays';
import { useNextShifts } from '#/features/time_clock/useNextShifts';
import type { Group } from '#/graphql/Fragments';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { GroupsNorkQuery } from '#/graphql/SharedOperations';
import type { ShiftFilter, ShiftState } from '#/graphql/schema.generated';
import { Periods } from '#/rules/Periods';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** Its bounds are whole days, as `ScheduleDays.boundsOf` writes them. */
export type MyShiftsFilterRecord = Bounds & { shiftStates?: ShiftState[] };

const { serialize } = GraphQLScalars.ISO8601DateTime;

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
const noGroups: readonly Group[] = [];

/** The positions that one holds; none until they are loaded. */
function useCurrentUserGroups(): readonly Group[] {
  const { id: userId } = CurrentUserHooks.useCurrentUser();
  return GroupsNorkQuery.use({ filter: { userId } }).item?.userGroups ?? noGroups;
}

/**
 * One's own shifts, approved leave, unavailability and the schedule photos (`items1` to `items4`), from `start` to `end`
 * or as the filter says. Without a filter a shift that was never finished is listed however old it is, and while
 * the list can't be loaded, the prefetched next shifts stand in: they are the way to the time clock.
 */
function useMySchedulesQuery(start: Date, end: Date, filter?: MyShiftsFilterRecord) {
  const userIds = [CurrentUserHooks.useCurrentUser().id];
  const { fromTime, toTime } = filter ?? { fromTime: serialize(start), toTime: serialize(end) };
  const states: ShiftFilter = filter
    ? { shiftStates: filter.shiftStates }
    : { shiftStates: publishedStates, _or: [{ userIds, shiftStates: startedStates }] };
  const query = MyShiftsNorkQuery.use({
    shiftFilter: { userIds, fromTime, toTime, ...states },
    availabilityFilter: { fromTime, toTime, employeeIds: userIds, original: false, type: 'UNAVAILABILITY' },
    leaveFilter: { leaveStates: ['APPROVED'], employeeIds: userIds, fromTime, toTime },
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
          startedStates.some((state) => state === shift.state) ||
          Periods.touches({ ...shift, start: shift.startTime, end: shift.endTime }, fromTime, toTime),
      ) ??
      query.items1.filter(
        ({ state, group }) => state !== 'OPENING' || !group || groups.some(({ id }) => id === group.id),
      ),
    [standIns, fromTime, toTime, query.items1, groups],
  );
  return { ...query, items1 };
}

export const MyScheduleHooks = { useMySchedulesQuery, useCurrentUserGroups };
