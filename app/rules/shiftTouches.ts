import { Periods } from '#/rules/Periods';

type Moment = Date | string;
type Shift = { startTime: Moment; endTime: Moment; timezone: string; state: string };
type Bound = Parameters<typeof Periods.touches>[1];
type Here = { now: Moment; timezone: string };

const atWork = ['ON_SHIFT', 'ON_BREAK'];

/** Whether somebody is at work now, or late for it. */
export const isNow = ({ state }: Pick<Shift, 'state'>) => atWork.includes(state) || state === 'LATE';

/**
 * Whether a shift belongs to an asked period. Whoever still works past the planned end is there until now. And who is at
 * work now, or late for it, is so on the company's today, also in a branch where another day is written.
 */
export function shiftTouches(shift: Shift, from: Bound, to: Bound, here: Here): boolean {
  const { startTime: start, endTime, timezone, state } = shift;
  const isAtWork = atWork.includes(state);
  const end = isAtWork ? Math.max(+new Date(endTime), +new Date(here.now)) : endTime;
  return (
    Periods.touches({ start, end: new Date(end), timezone }, from, to) ||
    (isNow(shift) && Periods.touches({ start: here.now, end: here.now, timezone: here.timezone }, from, to))
  );
}
