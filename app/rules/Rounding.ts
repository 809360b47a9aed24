import { ZonedTime } from '#/core/time/ZonedTime';

const increments = [5, 10, 15] as const;

/** Hours by hand begin and end at every fifth minute. */
const formStep = 5 as const;

export type RoundingType = 'CLOSER' | 'EARLIER' | 'LATER' | 'LONGER' | 'NONE' | 'SHORTER';

const minute = 60_000;

/** To a multiple of the increment. Seconds are dropped first: they are shown nowhere. */
function roundMinutes(minutes: number, type: RoundingType, increment: number): number {
  if (type === 'NONE' || increment <= 0) return minutes;
  const steps = Math.floor(minutes) / increment;
  if (type === 'CLOSER') return Math.round(steps) * increment;
  return (type === 'EARLIER' || type === 'SHORTER' ? Math.floor(steps) : Math.ceil(steps)) * increment;
}

/**
 * On the zone's clock: a quarter past is a quarter past everywhere. The moment moves by as much as the clock's minutes
 * do, since a time that the clock shows twice doesn't tell which moment it was.
 */
function roundTime(time: Date, timezone: string, type: RoundingType, increment: number): Date {
  const shown = ZonedTime.clockTime(time, timezone) / minute;
  return new Date(+time + Math.round((roundMinutes(shown, type, increment) - shown) * minute));
}

/** How times and breaks of a timesheet are rounded. */
export const Rounding = { increments, formStep, roundMinutes, roundTime };
