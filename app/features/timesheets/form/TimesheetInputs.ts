import { set } from 'date-fns';
import { ZonedTime } from '#/core/time/ZonedTime';
import type { BreakEntry, TimesheetInput, TimesheetOutput } from '#/features/timesheets/form/TimesheetForm';
import { PeriodRules } from '#/form/time/PeriodRules';
import type { FullTimesheet, UserWithSetting, Workspace } from '#/graphql/Fragments';
import type { TimesheetBreakInput } from '#/graphql/schema.generated';

const { utcToZonedTime, zonedTimeToUtc } = ZonedTime;

const emptyBreak = (others: readonly BreakEntry[]): BreakEntry => ({
  duration: 0,
  _destroy: false,
  key: Math.max(-1, ...others.map(({ key }) => key)) + 1,
});

/** The workspace's usual hours, on the day that the phone shows. */
function fresh(today: Date, { timezone, settings }: Workspace, employee?: UserWithSetting): TimesheetInput {
  const date = utcToZonedTime(zonedTimeToUtc(today, timezone), timezone);
  // Set and not added: a day on which the clock changes has more or fewer minutes.
  const at = (minutes: number) =>
    set(date, { hours: Math.floor(minutes / 60), minutes: minutes % 60, seconds: 0, milliseconds: 0 });
  const { from, to } = PeriodRules.settle({
    from: at(settings.shiftStartTimeOffset),
    to: at(settings.shiftEndTimeOffset),
  });
  return { date, from, to_: to, breaks: [emptyBreak([])], employee, schedule: undefined };
}

function ofTimesheet({
  id,
  from,
  to,
  timezone,
  unpaidBreaks,
  employee,
  schedule,
  group,
}: FullTimesheet): TimesheetInput {
  const start = utcToZonedTime(from, timezone);
  return {
    timesheetId: id,
    date: start,
    from: start,
    to_: utcToZonedTime(to, timezone),
    // A break of a kind that this version doesn't know has neither field.
    breaks: unpaidBreaks.map(({ id, duration = 0 }, key) => ({ id, duration, _destroy: false, key })),
    employee,
    schedule: schedule ?? undefined,
    group: group ?? undefined,
  };
}

/** The new breaks, and those that differ from the stored ones. The server keeps what is left out. */
function changedBreaks(
  entries: readonly BreakEntry[],
  stored: FullTimesheet['unpaidBreaks'] = [],
): TimesheetBreakInput[] {
  return entries.flatMap(({ id, duration, _destroy }) => {
    const before = stored.find((each) => id !== undefined && each.id === id);
    if (_destroy || duration === 0)
      return before && (_destroy || before.duration > 0) ? { id, duration, _destroy: true } : [];
    return duration === before?.duration ? [] : { id, duration, _destroy };
  });
}

/** Without the breaks. */
const toSent = ({ employee, schedule, group, from, to_ }: TimesheetInput, timezone: string) => ({
  employeeId: employee?.id,
  scheduleId: schedule?.id,
  groupId: group?.id,
  from: zonedTimeToUtc(from, timezone).toISOString(),
  to: zonedTimeToUtc(to_, timezone).toISOString(),
  timezone,
});

const toCreate = (output: TimesheetOutput, timezone: string) => ({
  ...toSent(output, timezone),
  employeeId: output.employee.id,
  scheduleId: output.schedule.id,
  breaks: changedBreaks(output.breaks),
});

/** What the form opens with, and what the mutations are sent. */
export const TimesheetInputs = { emptyBreak, fresh, ofTimesheet, changedBreaks, toSent, toCreate };
