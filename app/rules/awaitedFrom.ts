import { CalendarDay } from '#/core/time/CalendarDay';
import { Periods } from '#/rules/Periods';

type Moment = Date | string;
type Shift = { startTime: Moment; endTime: Moment; timezone: string };
type Leave = { from: Moment; to: Moment; allDay: boolean; timezone: string };

/**
 * From when on somebody with this leave is awaited at their shift. An hour's leave excuses that hour; what covers the
 * whole shift, or its first day, excuses them until the end.
 */
export function awaitedFrom({ startTime, endTime, timezone }: Shift, leaves: readonly Leave[]): Date {
  const end = new Date(endTime);
  const dayOf = (time: Moment, leave: Leave) => CalendarDay.inZone(new Date(time), leave.timezone);
  const isOff = (leave: Leave) =>
    leave.allDay &&
    Periods.startsIn({ start: startTime, timezone }, dayOf(leave.from, leave), dayOf(leave.to, leave));
  if (leaves.some(isOff)) return end;
  const hours = leaves
    .filter(({ allDay }) => !allDay)
    .map(({ from, to }) => ({ from: new Date(from), to: new Date(to) }))
    .sort((one, other) => +one.from - +other.from);
  // One leave may go on where another ends.
  const awaited = hours.reduce(
    (time, { from, to }) => (from <= time && to > time ? to : time),
    new Date(startTime),
  );
  return awaited < end ? awaited : end;
}
