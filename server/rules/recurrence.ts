import { RRule } from 'rrule';
import { fromWallClock, isoTime, type New, wallClock } from '#server/core';
import type { Row, Shift } from '#server/records';

interface Recurrence extends Row {
  /** Exactly as it was sent. */
  rrule: string;
  /** For a series of shifts: what is repeated, and until when it is planned. Null once the series has ended. */
  series: { pattern: New<Shift>; ruleStart: string; plannedUntil: string } | null;
}

/** What a rule repeats. */
interface Repeated {
  start: string;
  /** Where the series began when its rule was made. Moved as a whole, it keeps the same distance from the rule. */
  ruleStart?: string | undefined;
  timezone: string;
}

declare module '#server/records' {
  interface Tables {
    Recurrence: Recurrence;
  }
}

const mostOccurrences = 2000;
const longestInterval = 1000;
const year = 365.2425 * 24 * 60 * 60_000;
const longestSeries = 100 * year;
/** After 400 years the calendar repeats, with its weekdays. */
const cycle = 146_097 * 24 * 60 * 60_000;
/** Where the engine gives up. */
const endOfTime = Date.UTC(9999, 11, 31);

const isUpTo = (most: number, value = 1) => Number.isInteger(value) && value >= 1 && value <= most;

/** Whether a text is a rule that repeats at most once a day, and on days that exist. It needs no end. */
export function isRule(text: string): boolean {
  try {
    if (text.length > 500 || /BY(HOUR|MINUTE|SECOND|EASTER)/i.test(text)) return false;
    const { freq, interval, count, until: _, ...days } = RRule.parseString(text);
    if (freq === undefined || freq > RRule.DAILY) return false;
    if (!isUpTo(longestInterval, interval) || !isUpTo(mostOccurrences, count ?? undefined)) return false;
    // Every kind of year comes within 28 of them.
    const dtstart = new Date(Date.UTC(9972, 0, 1));
    return new RRule({ ...days, freq, dtstart, tzid: null }).after(dtstart, true) !== null;
  } catch {
    return false;
  }
}

/** When a series takes place within a time, both ends included. It repeats by the clock, also when that changes. */
export function occurrences(
  rrule: string,
  { start, ruleStart = start, timezone }: Repeated,
  from: string,
  to: string,
): string[] {
  const first = wallClock(ruleStart, timezone);
  const moved = wallClock(start, timezone) - first;
  const [after, before] = [from, to].map((time) => wallClock(time, timezone) - moved) as [number, number];
  const shown = new Set([first]);
  if (isRule(rrule)) {
    const { until, count, ...parts } = RRule.parseString(rrule);
    const last = Math.min(
      before,
      first + longestSeries,
      until ? wallClock(isoTime(until), timezone) : before,
    );
    // The engine looks at an end only when it has found a day, and from some starts a rule never finds one (every
    // seventh day, if it is a Monday). So it searches in the last centuries before it gives up by itself.
    const later = Math.max(0, Math.floor((endOfTime - Math.max(first, last)) / cycle)) * cycle;
    const dtstart = new Date(first + later);
    new RRule({ ...parts, dtstart, until: new Date(last + later), tzid: null }).all((date) => {
      // The start is the first of the count, also on a day that the rule doesn't name.
      if (shown.size >= (count ?? mostOccurrences)) return false;
      if (count || +date - later >= after) shown.add(+date - later);
      return true;
    });
  }
  return [...shown]
    .map((time) => fromWallClock(time + moved, timezone))
    .filter((time) => time >= from && time <= to);
}

/** The last time of a series that takes place a given number of times. */
export function lastOccurrence(rrule: string, repeated: Repeated): string | undefined {
  const isCounted = RRule.parseString(rrule).count;
  return isCounted
    ? occurrences(rrule, repeated, repeated.start, '9000-01-01T00:00:00.000Z').at(-1)
    : undefined;
}
