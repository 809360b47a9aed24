import { clamp, max, min } from 'date-fns';
import { Rounding, type RoundingType } from '#/rules/Rounding';
import { addMinutes, isoTime, minutesBetween, type WorkspaceContext } from '#server/core';
import type { Shift, WorkspaceSetting } from '#server/records';
import { clockOf } from './punches';
import type { Break, Timesheet } from './timesheets';

type Times = Pick<Timesheet, 'from' | 'to' | 'breaks'>;

/** The total of a time card's punches counts their seconds, too, and only gives way to changed times. */
export const haveTimesChanged = (before: Times, after: Times): boolean =>
  (['from', 'to', 'breaks'] as const).some(
    (key) => JSON.stringify(before[key]) !== JSON.stringify(after[key]),
  );

export const breakTime = (breaks: Break[]): number => breaks.reduce((sum, { duration }) => sum + duration, 0);

const { roundMinutes } = Rounding;

const roundTime = (time: string, timezone: string, type: RoundingType, increment: number): string =>
  isoTime(Rounding.roundTime(new Date(time), timezone, type, increment));

/** The times by the workspace's rules: those of the plan where they ask for it, else to the increments. */
export function rounded(
  { from, to, timezone, breaks }: Pick<Timesheet, 'from' | 'to' | 'timezone' | 'breaks'>,
  shift: Shift | undefined,
  rules: WorkspaceSetting,
): Pick<Timesheet, 'from' | 'to' | 'breaks'> {
  const beganEarly = rules.timesheetRoundStartTimeToScheduledTimeIfEarlier && shift && from < shift.startTime;
  const endsAsPlanned =
    shift &&
    ((rules.timesheetRoundEndTimeToScheduledTimeIfAfter && to > shift.endTime) ||
      (rules.timesheetRoundEndTimeToScheduledTimeIfEarlier && to < shift.endTime));
  const missing = (shift?.breakDuration ?? 0) - breakTime(breaks);
  const isBreakAsPlanned = rules.timesheetRoundBreakToScheduledBreakIfShorter && missing > 0;
  const { timesheetRoundBreakType: breakType, timesheetRoundBreakIncrement: breakIncrement } = rules;
  return {
    from: beganEarly
      ? shift.startTime
      : roundTime(from, timezone, rules.timesheetRoundStartTimeType, rules.timesheetRoundStartTimeIncrement),
    to: endsAsPlanned
      ? shift.endTime
      : roundTime(to, timezone, rules.timesheetRoundEndTimeType, rules.timesheetRoundEndTimeIncrement),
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

/**
 * The plan by which somebody has worked: their shift as it was when they came, and as it was moved while they worked, and
 * the next one if they have worked that on the same time card. Who goes within its first hour has only gone late.
 */
function planOf(context: WorkspaceContext, { referenceObjectId, from, to }: Timesheet): Shift | undefined {
  const card = context.db.TimeCard.get(referenceObjectId);
  const shift = context.db.Shift.get(card?.shiftId);
  if (!card || !shift) return undefined;
  const own = [shift, card.planned ?? shift];
  const next = clockOf(context, card).others.filter(
    ({ startTime, endTime }) => endTime > shift.endTime && addMinutes(startTime, 60) < to,
  );
  const starts = own.map(({ startTime }) => startTime);
  const ends = [...own, ...next].map(({ endTime }) => endTime);
  return { ...shift, startTime: nearest(from, starts), endTime: nearest(to, ends) };
}

/** Rounds a timesheet, unless nothing would be left of it. */
export function round(context: WorkspaceContext, timesheet: Timesheet): void {
  const times = rounded(timesheet, planOf(context, timesheet), context.workspace.settings);
  if (!haveTimesChanged(timesheet, times) || times.to <= times.from) return;
  const total = minutesBetween(times.from, times.to) - breakTime(times.breaks);
  context.db.Timesheet.update(timesheet, { ...times, totalDuration: Math.max(total, 0) });
}
