import { clamp, differenceInMinutes, max, min } from 'date-fns';
import { overtime } from '#/rules/overtime';
import { Rounding, type RoundingType } from '#/rules/Rounding';
import { isoTime, minutesBetween, type WorkspaceContext } from '#server/core';
import type { Shift, WorkspaceSetting } from '#server/records';
import { clockOf } from './shiftClock';
import type { Break, Timesheet } from './timesheets';

type Times = Pick<Timesheet, 'from' | 'to' | 'breaks'>;
type Plan = Pick<Shift, 'startTime' | 'endTime' | 'breakDuration'>;

/** The total of a time card's punches counts their seconds, too, and only gives way to changed times. */
export const haveTimesChanged = (before: Times, after: Times): boolean =>
  (['from', 'to', 'breaks'] as const).some(
    (key) => JSON.stringify(before[key]) !== JSON.stringify(after[key]),
  );

export const breakTime = (breaks: Break[]): number => breaks.reduce((sum, { duration }) => sum + duration, 0);

const { roundMinutes } = Rounding;

const roundTime = (time: string, timezone: string, type: RoundingType, increment: number): string =>
  isoTime(Rounding.roundTime(new Date(time), timezone, type, increment));

/** What of a break lies in the hours that count: somebody may have come back after the planned end. */
function breakWithin(taken: Break, start: string, end: string): Break[] {
  const { data, duration } = taken;
  // A whole one keeps what payroll may have entered for it.
  if (!data || (data.outPunchTime >= start && data.inPunchTime <= end)) return [taken];
  const [from, to] = [data.outPunchTime, data.inPunchTime].map((time) => +clamp(time, { start, end }));
  const minutes = differenceInMinutes(to!, from!);
  return minutes > 0 ? [{ ...taken, duration: Math.min(duration, minutes) }] : [];
}

/** The times by the workspace's rules: those of the plan where they ask for it, else to the increments. */
export function rounded(
  { from, to, timezone, breaks: taken }: Pick<Timesheet, 'from' | 'to' | 'timezone' | 'breaks'>,
  shift: Plan | undefined,
  rules: WorkspaceSetting,
): Pick<Timesheet, 'from' | 'to' | 'breaks'> {
  const beganEarly = rules.timesheetRoundStartTimeToScheduledTimeIfEarlier && shift && from < shift.startTime;
  const endsAsPlanned =
    shift &&
    ((rules.timesheetRoundEndTimeToScheduledTimeIfAfter && to > shift.endTime) ||
      (rules.timesheetRoundEndTimeToScheduledTimeIfEarlier && to < shift.endTime));
  const start = beganEarly
    ? shift.startTime
    : roundTime(from, timezone, rules.timesheetRoundStartTimeType, rules.timesheetRoundStartTimeIncrement);
  const end = endsAsPlanned
    ? shift.endTime
    : roundTime(to, timezone, rules.timesheetRoundEndTimeType, rules.timesheetRoundEndTimeIncrement);
  const breaks = taken.flatMap((each) => breakWithin(each, start, end));
  const missing = (shift?.breakDuration ?? 0) - breakTime(breaks);
  const isBreakAsPlanned = rules.timesheetRoundBreakToScheduledBreakIfShorter && missing > 0;
  const { timesheetRoundBreakType: breakType, timesheetRoundBreakIncrement: breakIncrement } = rules;
  return {
    from: start,
    to: end,
    breaks: breaks.map((each, index) => ({
      ...each,
      duration: isBreakAsPlanned
        ? each.duration + (index === breaks.length - 1 ? missing : 0)
        : roundMinutes(each.duration, breakType, breakIncrement),
    })),
  };
}

/** The planned time to which another is rounded. Between two plans every time is as planned. */
const nearest = (time: string, planned: string[]): string =>
  isoTime(clamp(time, { start: min(planned), end: max(planned) }));

/** The plan by which somebody has worked: all shifts of that clock, the first also as it was when they came. */
function planOf(
  context: WorkspaceContext,
  { referenceObjectId, from, to }: Pick<Timesheet, 'referenceObjectId' | 'from' | 'to'>,
): Plan | undefined {
  const { db } = context;
  const card = db.TimeCard.get(referenceObjectId);
  if (!card) return undefined;
  const punches = [
    { punchType: 'CLOCK_IN', atTime: from },
    { punchType: 'CLOCK_OUT', atTime: to },
  ];
  const clock = { ...clockOf(context, card), punches };
  const { shift } = clock;
  if (!shift) return undefined;
  const { planned = shift } = card;
  const ends = [shift.endTime, planned.endTime, isoTime(overtime.plannedEnd(clock))];
  return {
    startTime: nearest(from, [shift.startTime, planned.startTime]),
    endTime: nearest(to, ends),
    breakDuration: db.Shift.get(card.shiftId)?.breakDuration ?? 0,
  };
}

type Work = Times & Pick<Timesheet, 'referenceObjectId' | 'timezone' | 'totalDuration'>;

/** The hours by the workspace's rules, unless nothing would be left of them. */
export function roundedHours(
  context: WorkspaceContext,
  work: Work,
): Times & Pick<Timesheet, 'totalDuration'> {
  const { from, to, breaks, totalDuration } = work;
  const times = rounded(work, planOf(context, work), context.workspace.settings);
  if (!haveTimesChanged(work, times) || times.to <= times.from) return { from, to, breaks, totalDuration };
  const total = minutesBetween(times.from, times.to) - breakTime(times.breaks);
  return { ...times, totalDuration: Math.max(total, 0) };
}
