import { compareAsc } from 'date-fns';
import { nearestOpen } from '#/rules/stateByClock';

type Moment = Date | string;
type Times = { startTime: Moment; endTime: Moment };

/** What somebody has clocked in to. */
type Clock = {
  punches: readonly { atTime: Moment; punchType: string }[];
  /** Absent for work without a shift. */
  shift: Times | undefined;
  /** The shifts that the same person may work on it as well. */
  others?: readonly Times[];
  /** How many minutes after its end their workspace finishes a shift. */
  limit?: number;
};

const minute = 60_000;
const hour = 60 * minute;

/** Nobody comes so long before the plan, or stays so long after it, without telling. */
const longest = 6 * hour;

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
 * The shifts that somebody works on one clock: whoever doesn't clock in to their next shift works it on the clock that
 * still runs.
 */
function shiftsOn(clock: Clock): Times[] {
  const { punches, shift, others = [] } = clock;
  if (!shift) return [];
  const shifts = [shift];
  let end = toTime(shift.endTime);
  for (const next of [...others].sort((one, other) => compareAsc(one.startTime, other.startTime))) {
    const nextEnd = toTime(next.endTime);
    const isWorked = punches.some(({ punchType, atTime }, index) => {
      const [came, out] = [toTime(atTime), punches[index + 1]];
      // Who goes within its first hour has only gone late, and who comes in the hour before has come for it.
      const latestStart = out ? toTime(out.atTime) - hour : Math.max(came + hour, latestClockOut(end, clock));
      return punchType === 'CLOCK_IN' && came < nextEnd && toTime(next.startTime) <= latestStart;
    });
    if (!isWorked || nextEnd <= end) continue;
    shifts.push(next);
    end = nextEnd;
  }
  return shifts;
}

/** Until when somebody may be at work by the plan. */
function plannedEnd(clock: Clock): number {
  const shift = shiftsOn(clock).at(-1);
  const last = clock.punches.at(-1);
  if (shift) return toTime(shift.endTime);
  return last?.punchType === 'CLOCK_OUT' ? toTime(last.atTime) : Number.POSITIVE_INFINITY;
}

/** Whether somebody has left a clock behind: six hours after all that they may have been working on it. */
const isForgotten = (clock: Clock, now: Moment): boolean =>
  toTime(now) >= latestClockOut(plannedEnd(clock), clock);

/**
 * When somebody went who never said so, if their clock is stopped at `time`: then, if they may still be at work, and
 * otherwise at the planned end of the shift for which they last came. Nobody knows how long they stayed who came back
 * after that.
 */
function guessedEnd(clock: Clock, time: Moment): number {
  const { punches, shift, limit = Number.POSITIVE_INFINITY } = clock;
  const last = punches.at(-1);
  const lastIn = punches.findLast(({ punchType }) => punchType === 'CLOCK_IN');
  const cameFor = lastIn && nearestOpen(shiftsOn(clock), lastIn.atTime);
  const end = plannedEnd({ punches, shift: cameFor ?? shift });
  const mayHaveStayed =
    last?.punchType === 'CLOCK_IN' &&
    toTime(time) < Math.max(end, toTime(last.atTime)) + longest &&
    toTime(time) <= end + limit * minute;
  return mayHaveStayed || toTime(time) < plannedEnd(clock) ? toTime(time) : Math.min(end, toTime(time));
}

/** Whether somebody has a shift and hasn't clocked in to it. They may come without having confirmed it. */
const isUnworked = ({ state }: { state: string }): boolean =>
  ['ASSIGNED', 'CONFIRMED', 'READY', 'LATE', 'ABSENT'].includes(state);

/** Whether somebody may work a shift on another clock: also one that they have finished, which may have been a slip. */
const mayBeElsewhere = ({ state }: { state: string }): boolean =>
  !['DRAFT', 'REJECTED', 'ON_SHIFT', 'UNFINISHED'].includes(state);

/** Whether a shift was elsewhere in the plan when somebody came to it at `time`. */
const wasMoved = ({ startTime, endTime }: Times, time: Moment): boolean =>
  toTime(time) + longest <= toTime(startTime) || toTime(time) - longest >= toTime(endTime);

/** When work is over that nobody has ended, for the phone and the server. */
export const overtime = {
  shiftsOn,
  plannedEnd,
  isForgotten,
  guessedEnd,
  isUnworked,
  mayBeElsewhere,
  wasMoved,
};
