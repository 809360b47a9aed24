/** How many minutes before its start somebody can clock in to a shift. */
export const opensBefore = 60;
/** From how many minutes on somebody is late. */
const patience = 5;

type Moment = Date | string | number;
type Times = { startTime: Moment; endTime: Moment };

/**
 * The state of a confirmed shift that nobody has clocked in to. The server goes by it, and so does a phone offline.
 * Somebody with leave is awaited later than at the start (`awaitedFrom`), but may clock in as everybody else.
 */
export function stateByClock(shift: Times, now: Moment, awaited: Moment = shift.startTime) {
  if (+new Date(now) >= +new Date(shift.endTime)) return 'ABSENT';
  const minutesSince = (time: Moment) => (+new Date(now) - +new Date(time)) / 60_000;
  if (minutesSince(awaited) >= patience) return 'LATE';
  return minutesSince(shift.startTime) >= -opensBefore ? 'READY' : 'CONFIRMED';
}

/** Whether it is time to clock in to a shift. */
export const isOpenByClock = (shift: Times, now: Moment): boolean =>
  ['READY', 'LATE'].includes(stateByClock(shift, now));

/** To whoever comes, the shift that begins nearest, of those that they can clock in to then. */
export function nearestOpen<Shift extends Times>(shifts: readonly Shift[], time: Moment): Shift | undefined {
  const distance = ({ startTime }: Shift) => Math.abs(+new Date(startTime) - +new Date(time));
  return shifts
    .filter((shift) => isOpenByClock(shift, time))
    .sort((one, other) => distance(one) - distance(other))[0];
}
