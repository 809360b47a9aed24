import { nearestOpen } from '#/rules/stateByClock';

type Moment = Date | string;
type Times = { startTime: Moment; endTime: Moment };

/** What somebody has clocked in to. */
type Clock = {
  punches: readonly { atTime: Moment; punchType: string }[];
  /** Absent for work without a shift. */
  shift: Times | undefined;
  /** The shifts that the same person has not clocked in to: they may be working one of them on this clock. */
  others?: readonly Times[];
  /** How many minutes after its end their workspace finishes a shift. */
  limit?: number;
};

const minute = 60_000;

/** How far from the plan somebody comes or stays at most, without telling. */
const longest = 6 * 60 * minute;

const toTime = (moment: Moment) => +new Date(moment);

/** From when on it is too late to clock out of what was planned until `end`. */
function latestClockOut(end: number, { punches, limit = Number.POSITIVE_INFINITY }: Clock): number {
  const last = punches.at(-1);
  const lastTime = last ? toTime(last.atTime) : end;
  // Whoever has clocked in since the end may stay longer: no plan tells when they go.
  const isBack = last?.punchType === 'CLOCK_IN' && lastTime >= end;
  const latest = isBack ? Number.POSITIVE_INFINITY : Math.max(end, lastTime) + longest;
  return Math.min(latest, end + limit * minute);
}

/**
 * Until when somebody may be at work by the plan. Whoever doesn't clock in to their next shift may be working it on the
 * clock that still runs.
 */
function plannedEnd(clock: Clock): number {
  const { punches, shift, others = [] } = clock;
  const last = punches.at(-1);
  const hasLeft = last?.punchType === 'CLOCK_OUT';
  if (!shift) return hasLeft ? toTime(last.atTime) : Number.POSITIVE_INFINITY;
  if (hasLeft) return toTime(shift.endTime);
  return others
    .map(({ startTime, endTime }) => ({ start: toTime(startTime), end: toTime(endTime) }))
    .sort((one, other) => one.start - other.start)
    .reduce(
      (end, next) => (next.end > end && next.start <= latestClockOut(end, clock) ? next.end : end),
      toTime(shift.endTime),
    );
}

/** Whether somebody has left a clock behind: six hours after all that they may have been working on it. */
const isForgotten = (clock: Clock, now: Moment): boolean =>
  toTime(now) >= latestClockOut(plannedEnd(clock), clock);

/**
 * When somebody went who never said so, if their clock is stopped at `time`: then, if they may still be at work, and
 * otherwise at the planned end of the shift for which they came. Nobody knows how long they stayed who came back later.
 */
function endOfWork(
  { punches, shift, others = [], limit = Number.POSITIVE_INFINITY }: Clock,
  time: Moment,
): number {
  const [first] = punches;
  const last = punches.at(-1);
  const cameFor = first && shift && nearestOpen([shift, ...others], first.atTime);
  const end = plannedEnd({ punches, shift: cameFor ?? shift });
  const isThere =
    last?.punchType === 'CLOCK_IN' &&
    toTime(time) < Math.max(end, toTime(last.atTime)) + longest &&
    toTime(time) <= end + limit * minute;
  return isThere ? toTime(time) : Math.min(end, toTime(time));
}

/** Whether somebody has a shift and hasn't clocked in to it. They may come without having confirmed it. */
const isUnworked = ({ state }: { state: string }): boolean =>
  ['ASSIGNED', 'CONFIRMED', 'READY', 'LATE', 'ABSENT'].includes(state);

/** Whether a shift was elsewhere in the plan when somebody came to it at `time`. */
const wasMoved = ({ startTime, endTime }: Times, time: Moment): boolean =>
  toTime(time) + longest <= toTime(startTime) || toTime(time) - longest >= toTime(endTime);

/** When work is over that nobody has ended, for the phone and the server. */
export const overtime = { plannedEnd, isForgotten, endOfWork, isUnworked, wasMoved };
