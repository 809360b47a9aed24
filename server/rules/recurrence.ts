import { RRule } from 'rrule';
import { ZonedDate } from '#/core/ZonedDate';
import { isoTime, type New, zoned } from '#server/core';
import type { Row, Shift } from '#server/records';

export interface Recurrence extends Row {
  /** Exactly as it was sent. */
  rrule: string;
  /** For a series of shifts: what is repeated, and until when it is planned. Null once the series has ended. */
  series: { pattern: New<Shift>; plannedUntil: string } | null;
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

/** When a series that began at `start` takes place within a time, both ends included. */
export function occurrences(
  rrule: string,
  { start, timezone }: { start: string; timezone: string },
  from: string,
  to: string,
): string[] {
  const first = wallClock(start, timezone);
  const { until, ...parts } = RRule.parseString(rrule);
  const rule = new RRule({
    ...parts,
    ...(until && { until: new Date(wallClock(isoTime(until), timezone)) }),
    dtstart: new Date(first),
    tzid: null,
  });
  const shown = [
    first,
    ...rule.between(new Date(wallClock(from, timezone)), new Date(wallClock(to, timezone)), true).map(Number),
  ];
  return [...new Set(shown)]
    .map((time) => fromWallClock(time, timezone))
    .filter((time) => time >= from && time <= to);
}
