import { fromWallClock, type WorkspaceContext, wallClock } from '#server/core';
import type { Shift } from '#server/records';
import type { CreateShiftInput } from '#server/schema.generated';
import { ruleOnClock } from './recurrence';
import { followNewTimes, isStarted } from './shiftClock';

/**
 * For a workspace whose zone is corrected: what was planned on its clock keeps the hours that people have read, which
 * are those of the new zone now. Shifts that somebody has clocked in to, and whatever is over, stay as they were.
 */
export function moveClocks(context: WorkspaceContext, timezone: string): void {
  const { db, now, workspace } = context;
  const { timezone: before } = workspace;
  const there = (time: string) => fromWallClock(wallClock(time, before), timezone);
  const isAhead = (end: string) => end > now() || there(end) > now();

  for (const shift of db.Shift.list((each) => each.timezone === before && isAhead(each.endTime))) {
    if (isStarted(context, shift)) continue;
    const { startTime, endTime } = shift;
    db.Shift.update(shift, { startTime: there(startTime), endTime: there(endTime), timezone });
    followNewTimes(context, shift);
  }
  for (const recurrence of db.Recurrence.list(({ series }) => series?.pattern.timezone === before)) {
    const { rrule, series } = recurrence;
    if (!series) continue;
    const { startTime, endTime } = series.pattern;
    const pattern = { ...series.pattern, startTime: there(startTime), endTime: there(endTime), timezone };
    db.Recurrence.update(recurrence, {
      rrule: ruleOnClock(rrule, before, timezone),
      series: { pattern, plannedUntil: there(series.plannedUntil) },
    });
  }

  for (const entry of db.Availability.list({ timezone: before })) {
    const { from, to, except, recurrenceId } = entry;
    const rule = db.Recurrence.get(recurrenceId);
    if (rule) db.Recurrence.update(rule, { rrule: ruleOnClock(rule.rrule, before, timezone) });
    for (const each of db.AvailabilityOccurrence.list({ availabilityId: entry.id }))
      db.AvailabilityOccurrence.update(each, { from: there(each.from) });
    db.Availability.update(entry, { from: there(from), to: there(to), except: except.map(there), timezone });
  }
  for (const leave of db.LeaveRequest.list((each) => each.timezone === before && isAhead(each.to))) {
    const { from, to } = leave;
    const days = leave.days.map((each) => ({ ...each, date: there(each.date) }));
    db.LeaveRequest.update(leave, { from: there(from), to: there(to), days, timezone });
  }
  // They name days of the workspace's own calendar.
  for (const event of db.CalendarEvent.list()) db.CalendarEvent.update(event, { from: there(event.from) });
}

/** What somebody plans whose phone doesn't know the workspace's new zone yet: they mean the hours that it shows. */
export function onNewClock<Input extends Partial<CreateShiftInput>>(
  { workspace }: WorkspaceContext,
  input: Input,
  before?: Shift,
): Input {
  const { timezone, formerTimezone: former } = workspace;
  if (!former || input.timezone !== former || before?.timezone === former) return input;
  const there = (time: string | undefined) => time && fromWallClock(wallClock(time, former), timezone);
  return { ...input, timezone, startTime: there(input.startTime), endTime: there(input.endTime) };
}
