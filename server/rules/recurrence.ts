import { RRule } from 'rrule';
import { ZonedDate } from '#/core/ZonedDate';
import { isoTime, type New, zoned } from '#server/core';
import type { Row, Shift } from '#server/records';

export interface Recurrence extends Row {
  /** Exactly as it was sent. */
  rrule: string;
  /** For a series of shifts: what is repeated, and until when it is planned. Null once the series has ended. */
  series: { pattern: New<Shift>; ruleStart: string; plannedUntil: string } | null;
}

/** What a rule repeats. */
export interface Repeated {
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

/** What the clock of a zone shows, as if it were UTC: rules repeat by the clock, also when the clock changes. */
export function wallClock(time: string, timezone: string): number {
  const date = zoned(time, timezone);
  return Date.UTC(
    date.getFullYear(),
    date.getMonth(),
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
    date.getMilliseconds(),
  );
}

/** The moment at which the clock of a zone shows this. */
export function fromWallClock(shown: number, timezone: string): string {
  const zone = zoned(isoTime(shown), timezone).timeZone ?? 'UTC';
  return isoTime(ZonedDate.fromClock(shown, zone));
}

/** The same change of the clock that leads from one time to another, made to a third. */
export const movedAlike = (time: string, from: string, to: string, timezone: string): string =>
  fromWallClock(wallClock(time, timezone) + wallClock(to, timezone) - wallClock(from, timezone), timezone);

export function isRule(text: string): boolean {
  try {
    return RRule.parseString(text).freq !== undefined;
  } catch {
    return false;
  }
}

/** When a series takes place within a time, both ends included. */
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
