import { addHours } from 'date-fns';
import { AppAction } from '#/core/store/AppAction';
import { DateSettings } from '#/session/DateSettings';
import type { Shift } from '#server/records';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

/**
 * A week long before the sample company's own shifts, with "Harbour Street" selected in the scheduler. It goes into
 * the options of `mount`.
 */
export function emptyWeek() {
  const company = createServer();
  const workspace = sampleWorkspace(company.db, 'restaurants');
  const { db } = company.in(workspace.id);
  const { id, name } = db.Schedule.find({ name: 'Harbour Street' })!;
  DateSettings.apply('en', 1);
  const week = new Date(2021, 5, 7);
  /** So many hours into the week. */
  const at = (hours: number) => addHours(week, hours).toISOString();

  function addShift(who: PersonName, hours: number, state: Shift['state'] = 'DRAFT') {
    const { id: _, ...pattern } = db.Shift.find({ scheduleId: id, state: 'DRAFT', recurrenceId: null })!;
    const times = { startTime: at(hours), endTime: at(hours + 4), timezone: workspace.timezone };
    return db.Shift.add({ ...pattern, ...times, state, assigneeId: person(db, who).id });
  }

  const before: AppAction[] = [
    AppAction.Scheduling.SetSelectedSchedule({
      __typename: 'Schedule',
      id,
      name,
      default: true,
      defaultJobSite: null,
    }),
  ];
  return { company, db, workspace, scheduleId: id, week, at, addShift, before };
}
