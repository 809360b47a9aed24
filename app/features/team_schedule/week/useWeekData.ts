import { use, useMemo, useState } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';
import { AppStore } from '#/core/store/AppStore';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { WeekDays } from '#/features/team_schedule/grid/WeekDays';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { ScheduleNorkQuery, WeekScheduleNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import { useRefreshOnFocus } from '#/features/team_schedule/useRefreshOnFocus';
import { WeekVariables } from '#/features/team_schedule/WeekVariables';
import { useFirstShifts } from '#/features/team_schedule/week/useFirstShifts';
import { useAllPages } from '#/graphql/useAllPages';

/** The last loaded query for as long as `scope` stays, so that a new member doesn't take the grid away while it reloads. */
function useLastLoaded<Query extends { result: { data: unknown } }>(query: Query, scope: string): Query {
  const [last, setLast] = useState({ query, scope });
  const { data } = query.result;
  if (last.scope !== scope || (data !== undefined && data !== last.query.result.data))
    setLast({ query, scope });
  return data === undefined && last.scope === scope ? last.query : query;
}

/** Loads a week of the selected schedule, and keeps it fresh. What lies outside the week is left out. */
export function useWeekData(week: Week) {
  const { focusedWeek, setLastRefetchDataAt } = use(SchedulerWeekContext.context);
  const scheduleId = SchedulingHooks.useSelectedScheduleId();
  const filter = AppStore.useSelector(SchedulingHooks.shiftFilterSelector);

  const scheduleQuery = ScheduleNorkQuery.use({ id: scheduleId ?? '' });
  const members = scheduleQuery.item?.schedulesUsers;
  const users = useMemo(() => members?.map(({ user }) => user) ?? [], [members]);
  const variables = useMemo(
    () => WeekVariables.of(week, { scheduleId, members, filter }),
    [week, scheduleId, members, filter],
  );
  // The variables name the members, so an earlier answer would be thrown away.
  const skip = !members;
  const first = useFirstShifts(variables.shifts, users);
  const isPartial = first !== undefined;
  const shiftsQuery = ShiftsNorkQuery.use(variables.shifts, { skip: skip || isPartial });
  const weekQuery = WeekScheduleNorkQuery.use(variables.weekSchedule, { skip });
  useAllPages(shiftsQuery);
  useAllPages(weekQuery);

  const isFocused = WeekMonth.Week.isSameWeek(week, focusedWeek);
  // Also a slow phone learns who has confirmed, and what is free meanwhile.
  const isSlowDevice = DeviceHooks.useIsSlowDevice();
  useRefreshOnFocus(isSlowDevice ? shiftsQuery.refetch : refetch, isFocused && !skip);

  const queries = skip ? [scheduleQuery] : [scheduleQuery, shiftsQuery, weekQuery];
  async function refetch() {
    await Promise.all(queries.map((query) => query.refetch()));
    setLastRefetchDataAt(new Date());
  }

  const scope = JSON.stringify([+week, scheduleId, filter]);
  const { items, result } = useLastLoaded(shiftsQuery, scope);
  const shifts = first?.shifts ?? items;
  const { items1: leaves, items2: availabilities, items3: photos } = useLastLoaded(weekQuery, scope);
  const days = useMemo(() => WeekDays.of(week), [week]);
  const loading = isPartial || queries.some((query) => query.loading);
  return {
    users: first?.users ?? users,
    shifts: useMemo(() => shifts.filter(days.holds), [shifts, days]),
    leaves: useMemo(() => leaves.filter(days.overlaps), [leaves, days]),
    availabilities,
    schedulePhotos: useMemo(() => photos.filter(days.overlaps), [photos, days]),
    /** Only what stands at the top of the grid is here so far. */
    isPartial,
    isFocused,
    loading,
    /** The shifts are known, from the server or from the cache. */
    isLoaded: isPartial || (!skip && result.data !== undefined),
    /** Something is missing that could not be loaded. */
    failed: skip
      ? scheduleQuery.failed || !loading
      : [shiftsQuery, weekQuery].some((query) => query.failed || query.fetchMoreFailed),
    refetch,
  };
}

export type WeekData = ReturnType<typeof useWeekData>;
