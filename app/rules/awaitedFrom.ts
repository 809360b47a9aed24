import { clamp, max } from 'date-fns';
import { CalendarDay } from '#/core/time/CalendarDay';
import { Periods } from '#/rules/Periods';

type Moment = Date | string;
type Shift = { startTime: Moment; endTime: Moment; timezone: string };
type Leave = { from: Moment; to: Moment; allDay: boolean; timezone: string };

const hour = 60 * 60_000;

/**
 * From when on somebody with this leave is awaited at their shift. An hour's leave excuses that hour; what covers the
 * whole shift, or its first day, excuses them until the end.
 */
export function awaitedFrom({ startTime, endTime, timezone }: Shift, leaves: readonly Leave[]): Date {
  const [start, end] = [new Date(startTime), new Date(endTime)];
  const hoursOff = ({ from, to, allDay, timezone: zone }: Leave) => {
    if (!allDay) return [{ from: clamp(from, { start, end }), to: clamp(to, { start, end }) }];
    const [first, last] = [from, to].map((time) => CalendarDay.inZone(new Date(time), zone));
    return Periods.startsIn({ start: startTime, timezone }, first, last) ? [{ from: start, to: end }] : [];
  };
  let [awaited, until, left] = [start, start, 0];
  // One leave may go on where another ends.
  for (const { from, to } of leaves.flatMap(hoursOff).sort((one, other) => +one.from - +other.from)) {
    left += Math.max(+from - +until, 0);
    until = max([until, to]);
    if (left === 0) awaited = until;
  }
  left += +end - +until;
  // Nobody comes for an hour: the form proposes 9 to 5 o'clock, also to those who work from 8 to 4 or from 10 to 6.
  return left <= hour && left < (+end - +start) / 2 ? end : awaited;
}
