/** How many minutes before its start somebody can clock in to a shift. */
export const opensBefore = 60;
/** From how many minutes on somebody is late. */
const patience = 5;

type Moment = Date | string | number;
type Times = { startTime: Moment; endTime: Moment };

/** The state of a confirmed shift that nobody has clocked in to. The server goes by it, and so does a phone offline. */
export function stateByClock(shift: Times, now: Moment) {
  if (+new Date(now) >= +new Date(shift.endTime)) return 'ABSENT';
  const minutesLate = (+new Date(now) - +new Date(shift.startTime)) / 60_000;
  if (minutesLate >= patience) return 'LATE';
  return minutesLate >= -opensBefore ? 'READY' : 'CONFIRMED';
}

/** Whether it is time to clock in to a shift. */
export const isOpenByClock = (shift: Times, now: Moment): boolean =>
  ['READY', 'LATE'].includes(stateByClock(shift, now));
