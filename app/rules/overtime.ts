import { compareAsc } from 'date-fns';
import { nearestOpen, opensBefore } from '#/rules/stateByClock';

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

/** Nobody comes so long before the plan, or stays so long after it, without telling. */
const longest = 6 * 60 * minute;

/** Where one shift follows another, people come that much early at most, or leave the first as late. */
const changeover = opensBefore * minute;

const toTime = (moment: Moment) => +new Date(moment);

/** From when on it is too late to clock out of what was planned until `end`. */
function latestClockOut(end: number, { punches, limit = Number.POSITIVE_INFINITY }: Clock): number {
  const times = punches.map(({ atTime }) => toTime(atTime));
  const [came = end] = times;
  const last = times.at(-1) ?? end;
  // Who has only come for the end, or has come back after it, may stay longer: no plan tells when they go.
  const isUnplanned = came > end - changeover || last >= end;
  const isOpen = isUnplanned && punches.at(-1)?.punchType === 'CLOCK_IN';
  return Math.min(isOpen ? Number.POSITIVE_INFINITY : Math.max(end, last) + longest, end + limit * minute);
}

/**
 * Whether somebody was clocked in for a shift, and not only for the changeover at its start or end. Who hasn't clocked out
 * may be there until `latest`.
 */
function isThere({ startTime, endTime }: Times, punches: Clock['punches'], latest: number): boolean {
  const [start, end] = [toTime(startTime), toTime(endTime)];
  const least = Math.min(changeover, (end - start) / 2);
  return punches.some(({ punchType, atTime }, index) => {
    const out = punches[index + 1];
    const stays = out ? toTime(out.atTime) >= start + least : latest >= start;
    return punchType === 'CLOCK_IN' && toTime(atTime) <= end - least && stays;
  });
}

/**
 * Until when somebody is at work by the plan. Whoever doesn't clock in to their next shift works it on the clock that
 * still runs.
 */
function plannedEnd(clock: Clock): number {
  const { punches, shift, others = [] } = clock;
  const last = punches.at(-1);
  if (!shift) return last?.punchType === 'CLOCK_OUT' ? toTime(last.atTime) : Number.POSITIVE_INFINITY;
  return [...others]
    .sort((one, other) => compareAsc(one.startTime, other.startTime))
    .reduce(
      (end, next) =>
        isThere(next, punches, latestClockOut(end, clock)) ? Math.max(end, toTime(next.endTime)) : end,
      toTime(shift.endTime),
    );
}

/** Whether somebody works a shift on a clock that they have started for another one, or for none. */
function isWorkedOn(clock: Clock, shift: Times): boolean {
  const { punches } = clock;
  // Work without a shift has no planned end: it may go on, or have been forgotten.
  const latest = clock.shift
    ? latestClockOut(plannedEnd(clock), clock)
    : toTime(punches.at(-1)?.atTime ?? shift.startTime) + longest;
  return isThere(shift, punches, latest);
}

/** Whether somebody has left a clock behind: six hours after all that they may have been working on it. */
const isForgotten = (clock: Clock, now: Moment): boolean =>
  toTime(now) >= latestClockOut(plannedEnd(clock), clock);

/**
 * Whether somebody has to clock out before they can come to work elsewhere: the same hours would count twice. A shift that
 * is over may have been missed.
 */
const isAtWork = (clock: Clock, now: Moment): boolean =>
  !isForgotten(
    { ...clock, others: clock.others?.filter(({ endTime }) => toTime(endTime) > toTime(now)) },
    now,
  );

/**
 * When somebody went who never clocked out, if their clock is stopped at `time`: then, if they may still be at work, and
 * otherwise at the planned end of the shift for which they last came.
 */
function guessedEnd(clock: Clock, time: Moment): number {
  const { punches, shift, others = [] } = clock;
  const last = punches.at(-1);
  if (!last || !shift || !isForgotten(clock, time)) return toTime(time);
  const end = toTime((nearestOpen([shift, ...others], last.atTime) ?? shift).endTime);
  // Their company may finish shifts sooner than people leave.
  const isSoon = toTime(time) < Math.max(end, toTime(last.atTime)) + longest;
  return isSoon && end === plannedEnd(clock) ? toTime(time) : end;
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
  isWorkedOn,
  plannedEnd,
  isForgotten,
  isAtWork,
  guessedEnd,
  isUnworked,
  mayBeElsewhere,
  wasMoved,
};
