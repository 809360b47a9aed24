import type { Shift, WorkspaceSetting } from '#server/records';
import { fromWallClock, wallClock } from './recurrence';
import type { Break, Timesheet } from './timesheets';

type Direction = 'CLOSER' | 'EARLIER' | 'LATER' | 'LONGER' | 'NONE' | 'SHORTER';

/** To a multiple of the increment, in minutes. */
function roundTo(minutes: number, type: Direction, increment: number): number {
  if (type === 'NONE' || increment <= 0) return minutes;
  const steps = minutes / increment;
  if (type === 'CLOSER') return Math.round(steps) * increment;
  return (type === 'EARLIER' || type === 'SHORTER' ? Math.floor(steps) : Math.ceil(steps)) * increment;
}

/** On the clock of the time sheet: a quarter past is a quarter past everywhere. */
const roundTime = (time: string, timezone: string, type: Direction, increment: number): string =>
  fromWallClock(roundTo(wallClock(time, timezone) / 60_000, type, increment) * 60_000, timezone);

/** The times by the workspace's rules: first those of the plan, then the increments. */
export function rounded(
  { from, to, timezone, breaks }: Pick<Timesheet, 'from' | 'to' | 'timezone' | 'breaks'>,
  shift: Shift | undefined,
  rules: WorkspaceSetting,
): Pick<Timesheet, 'from' | 'to' | 'breaks'> {
  let [start, end] = [from, to];
  let pauses: Break[] = breaks;
  if (shift) {
    const { startTime, endTime } = shift;
    if (rules.timesheetRoundStartTimeToScheduledTimeIfEarlier && start < startTime) start = startTime;
    if (rules.timesheetRoundEndTimeToScheduledTimeIfAfter && end > endTime) end = endTime;
    if (rules.timesheetRoundEndTimeToScheduledTimeIfEarlier && end < endTime) end = endTime;
    const missing = shift.breakDuration - pauses.reduce((sum, { duration }) => sum + duration, 0);
    if (rules.timesheetRoundBreakToScheduledBreakIfShorter && missing > 0) {
      pauses = pauses.map((each, index) =>
        index === pauses.length - 1 ? { ...each, duration: each.duration + missing } : each,
      );
    }
  }
  return {
    from: roundTime(
      start,
      timezone,
      rules.timesheetRoundStartTimeType,
      rules.timesheetRoundStartTimeIncrement,
    ),
    to: roundTime(end, timezone, rules.timesheetRoundEndTimeType, rules.timesheetRoundEndTimeIncrement),
    breaks: pauses.map((each) => ({
      ...each,
      duration: roundTo(each.duration, rules.timesheetRoundBreakType, rules.timesheetRoundBreakIncrement),
    })),
  };
}
