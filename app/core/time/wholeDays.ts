import { CalendarDay } from '#/core/time/CalendarDay';

type Day = Date | CalendarDay;

const dayOf = (day: Day): CalendarDay => (typeof day === 'string' ? day : CalendarDay.of(day));

/**
 * The bounds of a filter or an export, from the first day to the last. The server counts them on each record's own clock,
 * and not on the phone's. A `Date` stands for the day that it shows.
 */
export function wholeDays(first: Day, last: Day): { fromTime: string; toTime: string };
export function wholeDays(first?: Day, last?: Day): { fromTime?: string; toTime?: string };
export function wholeDays(first?: Day, last?: Day) {
  return {
    fromTime: first && CalendarDay.toWire(dayOf(first)).toISOString(),
    toTime: last && CalendarDay.toWireEnd(dayOf(last)).toISOString(),
  };
}
