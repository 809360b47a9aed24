/*
 * Works the new, edit and resubmit forms through their rendered screens, mostly comparing what the
 * test server has stored afterwards. `prepare` builds a server with one timesheet or none,
 * `openEdit` opens that one as the owner, and `save` returns once the success message is there, so
 * that `stored()` is read after the mutation.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Nork__EditTimesheetScreen } from '#/features/timesheets/form/Nork__EditTimesheetScreen';
import { Nork__NewTimesheetScreen } from '#/features/timesheets/form/Nork__NewTimesheetScreen';
import { Nork__ResubmitTimesheetScreen } from '#/features/timesheets/form/Nork__ResubmitTimesheetScreen';
import { TimesheetInputs } from '#/features/timesheets/form/TimesheetInputs';
import { SessionDefaults } from '#/session/SessionDefaults';
import { mount } from '#/testing/mount';
import { pick } from '#/testing/pick';
import { press } from '#/testing/press';
import { replaceTimesheets } from '#/testing/replaceTimesheets';
import { turnWheel } from '#/testing/turnWheel';
import type { Timesheet } from '#server/rules/timesheets';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

/**
 * Even an empty `fields` object gives one timesheet. Without the argument there is none and `id`
 * is undefined, as the test of a new entry needs. `stored` is a function so that it reads the
 * database at the moment of the check.
 */
function prepare(fields?: Partial<Timesheet>) {
  const company = createServer();
  const workspace = sampleWorkspace(company.db, 'restaurants');
  const { db } = company.in(workspace.id);
  const [sheet] = replaceTimesheets(company, fields ? 1 : 0, () => fields ?? {});
  return { company, workspace, db, id: sheet?.id, stored: () => db.Timesheet.list() };
}

/**
 * Returns only when loaded data is on the screen, so that a test does not press buttons of a form
 * that is still waiting.
 */
async function openEdit(fields: Partial<Timesheet>) {
  const prepared = prepare(fields);
  const params = { id: prepared.id, forCurrentUser: false };
  await mount(<Nork__EditTimesheetScreen />, { as: 'owner', company: prepared.company, params });
  await screen.findByText('Harbour Street');
  return prepared;
}

async function save() {
  await press('Save');
  await screen.findByText('Timesheet updated');
}

const manual = (id: string, duration: number) => ({
  id,
  duration,
  note: null,
  __typename: 'TimesheetManualBreak' as const,
});

/**
 * Pressing the row opens its editor, and the field in it is then found by the same label.
 */
async function typeBreak(label: string, digits: string) {
  await press(label);
  fireEvent.changeText(screen.getByLabelText(label), digits);
}

// The Tokyo case runs from 22:03:20 to 6:01:40, with seconds that must survive. In Berlin, 22:00
// to 6:00 in March is only seven real hours, and the October end of 2:30 is the second 2:30 of
// that night, which a conversion there and back could move by an hour. The last case spans 49
// hours.
test.each<[string, string, string, string, Partial<Timesheet>?]>([
  ['over midnight', '2024-03-08T13:03:20.000Z', '2024-03-08T21:01:40.000Z', 'Asia/Tokyo'],
  ['as the clock goes forward', '2024-03-30T21:00:00.000Z', '2024-03-31T04:00:00.000Z', 'Europe/Berlin'],
  ['into the repeated hour', '2024-10-26T20:00:00.000Z', '2024-10-27T01:30:00.000Z', 'Europe/Berlin'],
  ['over two days', '2024-03-08T08:00:00.000Z', '2024-03-10T09:00:00.000Z', 'UTC'],
])('opening and saving changes nothing %s', async (_, from, to, timezone) => {
  // The total of 123 fits none of the periods, and break `b` has no length, so a save that
  // recalculated the one or dropped the other would show.
  const fields = {
    from,
    to,
    timezone,
    totalDuration: 123,
    breaks: [manual('a', 30), manual('b', 0)],
    groupId: null,
  };
  const { stored } = await openEdit(fields);
  await save();
  expect(stored()).toMatchObject([fields]);
});

// The timesheet starts at 9:00:41 in Tokyo. An end of 8:00 lies before that and so moves to 9
// March, which is 23:00 UTC on the 8th. The start loses its 41 seconds, which makes exactly 23
// hours.
test('times are edited on the clock of the timesheet, to the minute, and an early end is one of the next day', async () => {
  const { stored } = await openEdit({
    from: '2024-03-08T00:00:41.000Z',
    to: '2024-03-08T08:00:00.000Z',
    timezone: 'Asia/Tokyo',
  });
  await press('End Time');
  await turnWheel.slowly('2024-03-08 08:00', () => press('Save'));
  await screen.findByText('Timesheet updated');
  expect(screen.getByText('23h 0m')).toBeOnTheScreen();
  expect(stored()).toMatchObject([{ from: '2024-03-08T00:00:00.000Z', to: '2024-03-08T23:00:00.000Z' }]);
});

// The five breaks become 10, 0, 25, 30 and 45 minutes; then the fourth and the first are deleted.
// That leaves 25 + 45 = 70 of a period of 480 minutes, hence 410, or 6h 50m. The stored break set
// to 0 is sent as removed, so two remain.
test('breaks keep their values when one goes, and the saved total is the one shown', async () => {
  const { stored } = await openEdit({
    to: '2024-03-09T04:00:00.000Z',
    breaks: [manual('a', 10), manual('b', 20), manual('c', 25)],
  });
  await press('Add Unpaid Break');
  await press('Add Unpaid Break');
  await typeBreak('Unpaid Break 2', '0');
  await typeBreak('Unpaid Break 4', '30');
  await typeBreak('Unpaid Break 5', '45');
  fireEvent.press(screen.getByLabelText('Delete: Unpaid Break 4'));
  // Rows are numbered by position, so the last label vanishes once the deletion has taken effect.
  await waitFor(() => expect(screen.queryByText('Unpaid Break 5')).toBeNull());
  fireEvent.press(screen.getByLabelText('Delete: Unpaid Break 1'));
  await screen.findByText('6h 50m');
  await save();
  expect(stored()).toMatchObject([
    { totalDuration: 410, breaks: [{ id: 'c', duration: 25 }, { duration: 45 }] },
  ]);
});

test('a correction and that of a colleague go together, also when the first answer was lost', async () => {
  const { company, db, id, stored } = await openEdit({
    to: '2024-03-09T04:00:00.000Z',
    breaks: [manual('a', 10), manual('b', 20)],
  });
  const to = '2024-03-09T05:00:00.000Z';
  // The colleague moves the end by an hour and removes `b`. Neither was touched in the open form,
  // so the save must keep both changes.
  db.Timesheet.update(id!, { to, breaks: [manual('a', 10)] });
  await press('Add Unpaid Break');
  await typeBreak('Unpaid Break 3', '30');
  // With `cut` the server carries out the mutation but its answer is lost. The break of 30 is
  // therefore stored already, and the second attempt must recognise it instead of adding another.
  company.faults.add({ operation: 'UpdateTimesheetMutation', kind: 'cut' });
  await press('Save');
  await screen.findByText(/Something went wrong/);
  await screen.findByText('Save');

  await typeBreak('Unpaid Break 1', '15');
  await save();
  expect(stored()).toMatchObject([{ to, breaks: [{ id: 'a', duration: 15 }, { duration: 30 }] }]);
});

test('a payroll admin enters time for somebody, under that person’s schedule and position', async () => {
  const { company, db, stored } = prepare();
  await mount(<Nork__NewTimesheetScreen />, { as: 'payroll', company, params: { forCurrentUser: false } });
  await screen.findByText('Harbour Street');
  await press('Create');
  await screen.findByText('Please select an employee');

  const { id, name } = person(db, 'kioskManager');
  await pick('Employee', { __typename: 'User', id, name });
  await screen.findByText('Barista');
  // The row goes away once the chosen person turns out to have a single schedule, which is then
  // filled in.
  await waitFor(() => expect(screen.queryByText('Schedule')).toBeNull());
  company.faults.add({ operation: 'SubmitTimesheetMutation', kind: 'refuse', type: 'record_not_found' });
  await press('Create');
  await screen.findByText(/not authorized/);
  await press('Create');
  await screen.findByText('Timesheet submitted');
  const scheduleId = db.Schedule.find({ name: 'Airport Kiosk' })?.id;
  // The form opens with one break of zero length, which is not sent; hence the empty list and the
  // full 480 minutes.
  expect(stored()).toMatchObject([{ employeeId: id, scheduleId, totalDuration: 480, breaks: [] }]);
});

// Berlin is two hours ahead of UTC from that night on, so 7:00 and 15:00 UTC are 9:00 and 17:00
// there. Adding 540 minutes to midnight would have given 10:00, as the hour from 2:00 is skipped.
test('a new timesheet has the usual hours also on the day on which the clock changes', () => {
  const workspace = { ...SessionDefaults.defaultWorkspace, timezone: 'Europe/Berlin' };
  const { from, to_ } = TimesheetInputs.fresh(new Date(2024, 2, 31, 23, 30), workspace);
  expect([+from, +to_]).toEqual([Date.UTC(2024, 2, 31, 7), Date.UTC(2024, 2, 31, 15)]);
});

test.each([
  ['new', Nork__NewTimesheetScreen, /currently disabled/],
  ['edit', Nork__EditTimesheetScreen, /currently disabled/],
  ['resubmit', Nork__ResubmitTimesheetScreen, 'Start Time'],
])('the %s form while timesheets are switched off', async (_, Screen, text) => {
  const { company, workspace, id } = prepare({ state: 'REJECTED' });
  company.db.Workspace.update(workspace, {
    settings: { ...workspace.settings, disabledFeatures: ['TIMESHEET'] },
  });
  // All three get the same parameters; the new screen does not read the id.
  await mount(<Screen />, { as: 'employee', company, params: { id } });
  await screen.findByText(text);
});
