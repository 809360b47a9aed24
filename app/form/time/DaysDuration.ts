import { differenceInCalendarDays, subMilliseconds } from 'date-fns';
import { Duration } from '#/core/time/Duration';

/** How many minutes of a record count on one of its days. */
export type DayDuration = {
  date: Date;
  minutes: number;
  /** What a person has set stays when the record's times change. */
  type_: 'autoCalculated' | 'manuallySet';
};

const { durationToFullString, durationToShortString, minutesToShortString } = Duration;

const sum = (days: readonly DayDuration[]): number => days.reduce((total, { minutes }) => total + minutes, 0);

/** What ends at midnight doesn't reach into the day that begins then. */
const daysAfterFirst = (from: Date, to: Date) =>
  Math.max(differenceInCalendarDays(subMilliseconds(to, 1), from), 0);

/** "8h 0m", or over several days "3d (24h 0m)". */
function totalDurationShortText(from: Date, to: Date, minutes: number, withTotal = true): string {
  const days = daysAfterFirst(from, to);
  if (days === 0) return minutesToShortString(minutes);
  const daysText = durationToShortString(days + 1, 0, 0, 0, 'dh');
  return withTotal ? `${daysText} (${minutesToShortString(minutes)})` : daysText;
}

/** "7 hours 30 minutes", "0 hours", or over several days "3 days (24 hours)". Less than 12 hours are no days. */
function totalDurationFullText(from: Date, to: Date, minutes: number): string {
  if (minutes === 0) return durationToFullString(0, 0, 0, 0, 'h', true);
  const hoursText = durationToFullString(0, 0, minutes, 0, 'hm');
  const days = daysAfterFirst(from, to);
  if (days === 0 || minutes < 720) return hoursText;
  return `${durationToFullString(days + 1, 0, 0, 0, 'dh')} (${hoursText})`;
}

const calculateTotalDuration = (from: Date, to: Date, days: readonly DayDuration[]): string =>
  totalDurationShortText(from, to, sum(days));

export const DaysDuration = {
  sum,
  totalDurationShortText,
  totalDurationFullText,
  calculateTotalDuration,
};
