import { addDays, startOfDay } from 'date-fns';
import { ZonedDate } from '#/core/time/ZonedDate';
import { Periods } from '#/rules/Periods';

/*
 * Records hold times as texts in UTC with milliseconds ("2024-05-01T07:30:00.000Z"): they compare and sort as
 * they stand. These helpers compute with them.
 */

const minute = 60_000;

export const isoTime = (time: Date | number | string): string => new Date(+new Date(time)).toISOString();

/** Only years of four digits compare as texts. */
export const isTime = (time: number): boolean => time >= Date.UTC(1000, 0) && time < Date.UTC(10_000, 0);

export const addMinutes = (time: string, minutes: number): string =>
  isoTime(Date.parse(time) + minutes * minute);

/** Whole minutes from one time to another, negative when `to` is earlier. */
export const minutesBetween = (from: string, to: string): number =>
  Math.trunc((Date.parse(to) - Date.parse(from)) / minute);

/** The clock of a zone; an empty or unknown name means UTC. */
export function zoned(time: string, timezone: string | null | undefined): ZonedDate {
  const date = new ZonedDate(Date.parse(time), timezone || 'UTC');
  return Number.isNaN(+date) ? new ZonedDate(Date.parse(time), 'UTC') : date;
}

/** The time at which the day of `time` begins in a zone, `days` later. */
export const dayStart = (time: string, timezone: string | null | undefined, days = 0): string =>
  isoTime(+startOfDay(addDays(zoned(time, timezone), days)));

/** What the clock of a zone shows, as if it were UTC: for counting by the clock, also over a day on which it changes. */
export const wallClock = (time: string, timezone: string | null | undefined): number =>
  Date.UTC(...ZonedDate.readClock(zoned(time, timezone)));

/** The moment at which the clock of a zone shows this. */
export function fromWallClock(shown: number, timezone: string | null | undefined): string {
  const zone = zoned(isoTime(shown), timezone).timeZone ?? 'UTC';
  return isoTime(ZonedDate.fromClock(shown, zone));
}

/** The same change of the clock that leads from one time to another, made to a third. */
export function movedAlike(time: string, from: string, to: string, timezone: string): string {
  const change = wallClock(to, timezone) - wallClock(from, timezone);
  const shown = wallClock(time, timezone) + change;
  const moved = isoTime(Date.parse(time) + change);
  // In an hour that comes twice the minutes move, not the hour.
  const staysInHour = Math.abs(change) < 60 * minute && wallClock(moved, timezone) === shown;
  return staysInHour ? moved : fromWallClock(shown, timezone);
}

export const { touches, startsIn } = Periods;
