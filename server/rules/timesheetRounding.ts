import { fromWallClock, minutesBetween, type WorkspaceContext, wallClock } from '#server/core';
import type { Shift, WorkspaceSetting } from '#server/records';
import type { Break, Timesheet } from './timesheets';

export const breakTime = (breaks: Break[]): number => breaks.reduce((sum, { duration }) => sum + duration, 0);

type Direction = 'CLOSER' | 'EARLIER' | 'LATER' | 'LONGER' | 'NONE' | 'SHORTER';

/** To a multiple of the increment, in minutes: seconds are shown nowhere. */
function roundTo(minutes: number, type: Direction, increment: number): number {
  if (type === 'NONE' || increment <= 0) return minutes;
  const steps = Math.floor(minutes) / increment;
  if (type === 'CLOSER') return Math.round(steps) * increment;
  return (type === 'EARLIER' || type === 'SHORTER' ? Math.floor(steps) : Math.ceil(steps)) * increment;
}

/** On the clock of the time sheet: a quarter past is a quarter past everywhere. */
const roundTime = (time: string, timezone: string, type: Direction, increment: number): string =>
  fromWallClock(roundTo(wallClock(time, timezone) / 60_000, type, increment) * 60_000, timezone);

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
        : roundTo(each.duration, breakType, breakIncrement),
    })),
  };
}

/** Rounds a timesheet, unless nothing would be left of it. */
export function round(context: WorkspaceContext, timesheet: Timesheet): void {
  const { db, workspace } = context;
  const shift = db.Shift.get(db.TimeCard.get(timesheet.referenceObjectId)?.shiftId);
  const times = rounded(timesheet, shift, workspace.settings);
  if (times.to <= times.from) return;
  const total = minutesBetween(times.from, times.to) - breakTime(times.breaks);
  db.Timesheet.update(timesheet, { ...times, totalDuration: Math.max(total, 0) });
}
