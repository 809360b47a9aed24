const minute = 60_000;
const day = 24 * 60 * minute;

/** Years and the rest are those of the calendar; `day` counts the days, and `hour` begins again after noon with AM and PM. */
export type WheelColumnName = 'year' | 'month' | 'date' | 'day' | 'hour' | 'minute' | 'dayPeriod';

type Turn = { column: WheelColumnName; to: number };
type Wheel = { minuteInterval?: number; hour12?: boolean; minimum?: number; maximum?: number };

const startOfDay = (clock: number) => Math.floor(clock / day) * day;

/** A wheel with steps shows the last one before the time. */
const atStep = (clock: number, minuteInterval = 1) => {
  const step = minuteInterval * minute;
  const hour = Math.floor(clock / (60 * minute)) * 60 * minute;
  return hour + Math.floor((clock - hour) / step) * step;
};

/** Short months end earlier: the 31st becomes their last day. */
function inMonth(clock: Date, year: number, month: number): number {
  const lastDate = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return new Date(clock).setUTCFullYear(year, month, Math.min(clock.getUTCDate(), lastDate));
}

function turned(clock: Date, { column, to }: Turn, hour12: boolean): number {
  const next = new Date(clock);
  const hour = clock.getUTCHours();
  switch (column) {
    case 'year':
      return inMonth(clock, to, clock.getUTCMonth());
    case 'month':
      return inMonth(clock, clock.getUTCFullYear(), to);
    case 'date':
      return next.setUTCDate(to + 1);
    case 'day':
      return to * day + +clock - startOfDay(+clock);
    case 'hour':
      return next.setUTCHours(hour12 ? to + (hour < 12 ? 0 : 12) : to);
    case 'minute':
      return next.setUTCMinutes(to);
    default:
      return next.setUTCHours((hour % 12) + to * 12);
  }
}

/**
 * A time that would lie before the earliest one is that of the next day, so that a shift can end at midnight. Within the
 * first day the time alone decides: whoever passes it by finds the day again that they came from.
 */
function settled(before: number, after: number, isTime: boolean, wheel: Wheel): number {
  const { minimum, maximum, minuteInterval } = wheel;
  // Both as the wheel shows them: from 09:03 on, the next day's 09:00 is a whole day later.
  const hasFirstDay = isTime && minimum !== undefined && before - atStep(minimum, minuteInterval) < day;
  const next = hasFirstDay ? minimum + ((((after - minimum) % day) + day) % day) : after;
  return Math.max(Math.min(next, maximum ?? next), minimum ?? next);
}

/**
 * What a wheel shows after one of its columns has been turned. Its times are those of a clock, counted as if it stood in
 * UTC: there no hour is left out or comes twice.
 */
function turn(clock: number, by: Turn, wheel: Wheel): number {
  const before = atStep(clock, wheel.minuteInterval);
  const after = turned(new Date(before), by, wheel.hour12 ?? false);
  return settled(before, after, ['hour', 'minute', 'dayPeriod'].includes(by.column), wheel);
}

/** The same for a wheel that only tells where its columns have come to rest. */
function rest(clock: number, after: number, wheel: Wheel): number {
  const before = atStep(clock, wheel.minuteInterval);
  return settled(before, after, startOfDay(before) === startOfDay(after), wheel);
}

export const DateWheelTurn = { atStep, startOfDay, turn, rest };
