import { TZDate } from '@date-fns/tz';
import { constructFrom, toDate } from 'date-fns';
import { ZonedDate } from '#/core/time/ZonedDate';

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

type Mode = 'date' | 'time' | 'datetime';

const startOf = (unit: number, clock: number) => Math.floor(clock / unit) * unit;

/** What a date's own clock shows, counted as if it stood in UTC: so a date wheel has it. */
const clockOf = (date: Date): number => Date.UTC(...ZonedDate.readClock(date));

/** The date of the same kind and zone whose clock shows this. */
function fromClock(date: Date, clock: number): Date {
  if (date instanceof TZDate) return constructFrom(date, +ZonedDate.fromClock(clock, date.timeZone ?? 'UTC'));
  const shown = new Date(clock);
  const next = toDate(date);
  next.setFullYear(shown.getUTCFullYear(), shown.getUTCMonth(), shown.getUTCDate());
  next.setHours(shown.getUTCHours(), shown.getUTCMinutes(), 0, 0);
  return next;
}

/** The date after its wheel has been turned, in whole minutes. What the wheel doesn't show of it stays. */
function picked(date: Date, wheel: number, mode: Mode): Date {
  const shown = startOf(minute, clockOf(date));
  const dayOf = mode === 'time' ? shown : wheel;
  const timeOf = mode === 'date' ? shown : wheel;
  const wanted = startOf(day, dayOf) + timeOf - startOf(day, timeOf);
  // Minutes turn within their hour, also in one that the clock shows twice.
  if (startOf(hour, wanted) === startOf(hour, shown))
    return constructFrom(date, startOf(minute, +date) + wanted - shown);
  const next = fromClock(date, wanted);
  // An hour that is left out is passed by, in the direction of the turn.
  const leftOut = clockOf(next) - wanted;
  return leftOut > 0 && wanted < shown ? constructFrom(date, +next - leftOut) : next;
}

export const WheelTime = { clockOf, picked };
