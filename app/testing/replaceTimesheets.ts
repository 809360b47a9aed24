/*
 * Empties the timesheet table of the restaurants workspace and fills it with `count` regular
 * records of one employee, which it returns in the order of their index. The dates are fixed, so
 * results don't depend on the day of the run.
 */
import type { Company } from '#server/core/company';
import type { Timesheet } from '#server/rules/timesheets';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';

/** For tests and benches: replaces the restaurants' timesheets by pending ones of an hour, two a day, the newest first. */
export function replaceTimesheets(
  company: Company,
  count: number,
  fieldsOf: (index: number) => Partial<Timesheet> = () => ({}),
) {
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const employeeId = person(db, 'employee').id;
  for (const timesheet of db.Timesheet.list()) db.Timesheet.remove(timesheet);
  const hours = (number: number) => new Date(Date.UTC(2024, 2, 8, 20 + number)).toISOString();
  return Array.from({ length: count }, (_, index) =>
    db.Timesheet.add({
      creatorId: employeeId,
      employeeId,
      referenceObjectId: null,
      from: hours(-12 * index),
      to: hours(-12 * index + 1),
      timezone: 'UTC',
      state: 'SUBMITTED',
      breaks: [],
      totalDuration: 60,
      scheduleId: db.Schedule.find({ name: 'Harbour Street' })?.id ?? null,
      groupId: null,
      approverId: null,
      draftAt: hours(0),
      submittedAt: hours(0),
      ...fieldsOf(index),
    }),
  );
}
