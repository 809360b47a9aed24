import { RRule } from 'rrule';
import { fromWallClock, isoTime, type New, wallClock } from '#server/core';
import type { Row, Shift } from '#server/records';

export interface Recurrence extends Row {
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

export function isRule(text: string): boolean {
  try {
    return RRule.parseString(text).freq !== undefined;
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
  const { until, ...parts } = RRule.parseString(rrule);
  const rule = new RRule({
    ...parts,
    ...(until && { until: new Date(wallClock(isoTime(until), timezone)) }),
    dtstart: new Date(first),
    tzid: null,
  });
  const [after, before] = [from, to].map((time) => new Date(wallClock(time, timezone) - moved)) as [
    Date,
    Date,
  ];
  const shown = [first, ...rule.between(after, before, true).map(Number)];
  return [...new Set(shown)]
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
