import { eachDayOfInterval, endOfMonth } from 'date-fns';
import { useMemo } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { MyAvailabilitiesNorkQuery } from '#/features/availability/AvailabilityOperations';
import { AvailabilityVariables } from '#/features/availability/AvailabilityVariables';
import { ScheduleDays } from '#/features/shifts/sections/ScheduleDays';
import type { Availability } from '#/graphql/fragments/availability.generated';
import { isAwaited } from '#/graphql/isAwaited';
import type { CalendarMonth } from '#/ui/calendar/CalendarMonths';

export type AvailabilityDay = { key: CalendarDay; date: Date; entries: Availability[] };

/** Every day of the month, with the entries that touch it on their own clock. */
function daysOf(month: CalendarMonth, entries: readonly Availability[]): AvailabilityDay[] {
  const start = CalendarDay.toDate(`${month}-01`);
  const window = { start, end: endOfMonth(start) };
  const days = eachDayOfInterval(window).map(
    (date): AvailabilityDay => ({ key: CalendarDay.of(date), date, entries: [] }),
  );
  for (const entry of entries) {
    for (const date of ScheduleDays.daysIn(entry, window)) days[date.getDate() - 1]?.entries.push(entry);
  }
  return days;
}

/** A month has a list of its own and fills only its own days, so an entry across two is neither lost nor doubled. */
export function useAvailabilityMonth(userId: string, month: CalendarMonth, fetchPolicy?: 'cache-first') {
  const start = CalendarDay.toDate(`${month}-01`);
  const variables = AvailabilityVariables.ofMonths(userId, start, start, 500);
  const query = MyAvailabilitiesNorkQuery.use(variables, fetchPolicy && { fetchPolicy });
  const { items } = query;
  const isLoaded = !isAwaited(query) && !query.failed;
  // No day is said to be free before the answer is there.
  const days = useMemo(() => (isLoaded ? daysOf(month, items) : []), [isLoaded, month, items]);
  return { query, days };
}
