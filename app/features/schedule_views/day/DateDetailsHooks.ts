import { useMemo } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { wholeDays } from '#/core/time/wholeDays';
import { ZonedTime } from '#/core/time/ZonedTime';
import {
  DateShiftsNorkQuery,
  DestroyShiftsNorkMutation,
} from '#/features/schedule_views/day/DateDetailsOperations';
import { TimeCardsNorkQuery } from '#/features/time_clock/TimeCardsOperations';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { useAllPages } from '#/graphql/useAllPages';
import { isNow } from '#/rules/shiftTouches';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import type { ListQuery } from '#/ui/lists/List';

const { serialize } = GraphQLScalars.ISO8601DateTime;

/** The server reads the moment of a time card filter as a day on the workspace's clock. */
function noonOf(day: CalendarDay, zone: string): Date {
  const noon = +CalendarDay.toWire(day) + 12 * 3_600_000;
  return new Date(noon - (ZonedTime.clockTime(noon, zone) - noon));
}

/** All of a day, to its last page. As in the week grid, each record's own clock says where the day begins. */
function useDay(day: CalendarDay, scheduleId: string | undefined) {
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const period = wholeDays(day, day);
  const scope = { scheduleIds: scheduleId === undefined ? undefined : [scheduleId], ...period };
  const dayQuery = DateShiftsNorkQuery.use({
    shiftFilter: scope,
    availabilityFilter: { ...scope, original: false, type: 'UNAVAILABILITY' },
    leaveFilter: { ...scope, leaveStates: ['APPROVED'] },
    schedulePhotoFilter: { scheduleId, ...period },
  });
  const cardsQuery = TimeCardsNorkQuery.use({
    filter: {
      timeCardStates: ['FINISHED', 'CLOCKED_IN', 'CLOCKED_OUT'],
      unscheduled: true,
      date: serialize(noonOf(day, timezone)),
    },
  });
  useAllPages(dayQuery);

  const { items1, items2: leaves, items3: unavailabilities, items4: schedulePhotos } = dayQuery;
  const timeCards = cardsQuery.items;
  const records = useMemo(() => {
    // A night belongs to the evening on which it begins, and to the next day only while somebody works it.
    const shifts = items1.filter(
      (shift) => isNow(shift) || CalendarDay.inZone(shift.startTime, shift.timezone) === day,
    );
    return { shifts, timeCards, leaves, unavailabilities, schedulePhotos };
  }, [items1, timeCards, leaves, unavailabilities, schedulePhotos, day]);
  const both = [dayQuery, cardsQuery];
  const query: ListQuery = {
    ...dayQuery,
    loading: both.some(({ loading }) => loading),
    initialLoading: both.some(({ initialLoading }) => initialLoading),
    failed: both.some(({ failed }) => failed),
    refetch: async () => void (await Promise.all(both.map(({ refetch }) => refetch()))),
  };
  return { records, query, isAnswered: both.every(({ result }) => result.data !== undefined) };
}

export const DateDetailsHooks = { useDay, useDestroyShifts: DestroyShiftsNorkMutation.use };
