/*
 * Runs the screens that create, edit and reassign shifts against a test server with sample data,
 * and checks the outcome on screen, in the server's database and in week lists mounted beside the
 * form. A screen test calls prepare for an emptied company, adds the shifts it needs and then
 * opens a screen, which waits for the lists to load. Faults added to the company make a request
 * fail at a chosen point. The lists report into the shared weeks array that expectWeeks compares.
 * Records hold UTC times, while the wheel is turned to New York time.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CalendarDay } from '#/core/time/CalendarDay';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { Nork__EditShiftScreen } from '#/features/shift_editing/edit/Nork__EditShiftScreen';
import { Nork__NewShiftScreen } from '#/features/shift_editing/new/Nork__NewShiftScreen';
import { Nork__ReassignShiftScreen } from '#/features/shift_editing/reassign/Nork__ReassignShiftScreen';
import { ShiftCreationHooks } from '#/features/shift_editing/ShiftCreationHooks';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { WeekVariables } from '#/features/team_schedule/WeekVariables';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { t } from '#/i18n/I18n';
import { mount } from '#/testing/mount';
import { pick } from '#/testing/pick';
import { press } from '#/testing/press';
import { turnWheel } from '#/testing/turnWheel';
import { Clock } from '#server/core/clock';
import type { Shift } from '#server/records';
import { startSeries } from '#server/rules/shiftSeries';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

/** A Wednesday on which the sample company has nothing planned. The zone is five hours behind UTC then. */
const wednesday = CalendarDay.toDate('2031-01-15');
const timezone = 'America/New_York';

/**
 * Gives a test a company of its own with no shifts or availability left, so that the lists and
 * database counts hold nothing but what the test itself makes.
 */
function prepare() {
  // The server's clock stands about six weeks before the Wednesday, so the shifts of these tests
  // lie in its future.
  const company = createServer({ clock: new Clock('2030-12-01T12:00:00Z') });
  const workspace = sampleWorkspace(company.db, 'restaurants');
  const context = company.in(workspace.id);
  const { db } = context;
  // The offsets are minutes after midnight: 540 is 9:00 AM and 1020 is 5:00 PM, so a shift with
  // the usual times lasts eight hours.
  const settings = { ...workspace.settings, shiftStartTimeOffset: 540, shiftEndTimeOffset: 1020 };
  company.db.Workspace.update(workspace, { timezone, settings });
  const { id: scheduleId, name } = db.Schedule.find({ name: 'Harbour Street' })!;
  // Must be read before the shifts are removed below. It serves as a template for addShift, and
  // its id is left out so that added shifts don't share it.
  const { id: _, ...model } = db.Shift.find({ scheduleId, state: 'CONFIRMED' })!;
  for (const series of db.Recurrence.list()) db.Recurrence.update(series, { series: null });
  for (const shift of db.Shift.list()) db.Shift.remove(shift);
  for (const entry of db.Availability.list()) db.Availability.remove(entry);

  const idOf = (who: PersonName) => person(db, who).id;
  // By default the shift runs from 14:00 to 22:00 UTC, which is 9:00 AM to 5:00 PM in New York,
  // without a break or a series. The given fields are spread last and so win over these defaults.
  const addShift = (fields: Partial<Shift> = {}) =>
    db.Shift.add({
      ...model,
      startTime: '2031-01-15T14:00:00.000Z',
      endTime: '2031-01-15T22:00:00.000Z',
      timezone,
      endType: null,
      recurrenceId: null,
      breakDuration: 0,
      assigneeId: idOf('employee'),
      ...fields,
    });
  // Builds the person in the shape in which the app's pickers and route params carry them, from
  // the record on the server.
  const user = (who: PersonName) => {
    const { id, name } = person(db, who);
    return { __typename: 'User', id, name, avatarUrl: null };
  };
  const schedule = {
    __typename: 'Schedule',
    id: scheduleId,
    name,
    default: true,
    defaultJobSite: null,
  } as const;
  return { company, context, db, idOf, addShift, user, schedule };
}

/** The start times in the scheduler's lists of that week and the next two, as they lie under the form. */
const weeks: (string[] | undefined)[] = [];

/**
 * Draws nothing. It keeps the query of one week in use, so that a test sees whether saving a form
 * also brings the lists up to date. While loading it reports undefined, which open waits on;
 * afterwards a start such as 2031-01-15T14:00:00.000Z is cut to 01-15T14:00.
 */
function WeekList({ index, scheduleId }: { index: number; scheduleId: string }) {
  const week: Week = WeekMonth.Week.make(addDays(wednesday, 7 * index));
  const { items, loading } = ShiftsNorkQuery.use(WeekVariables.of(week, { scheduleId }).shifts);
  weeks[index] = loading ? undefined : items.map(({ startTime }) => startTime.toISOString().slice(5, 16));
  return null;
}

type Prepared = ReturnType<typeof prepare>;

/**
 * Mounts the three week lists together with the form and returns once all have loaded. Without
 * that wait a list could first load after the save and show the new state although nothing had
 * refreshed it.
 */
async function open(
  { company, schedule }: Prepared,
  form: ReactElement,
  params: object,
  as: PersonName = 'owner',
) {
  await mount(
    <>
      {[0, 1, 2].map((index) => (
        <WeekList key={index} index={index} scheduleId={schedule.id} />
      ))}
      {form}
    </>,
    { as, in: 'restaurants', company, params, before: [AppAction.Scheduling.SetSelectedSchedule(schedule)] },
  );
  await waitFor(() => expect(weeks).not.toContain(undefined));
}

/**
 * Without an employee the form begins with an opening, that is, a row with nobody in it.
 */
const openNew = (prepared: Prepared, employee?: PersonName) =>
  open(prepared, <Nork__NewShiftScreen />, {
    date: wednesday.toISOString(),
    employee: employee && prepared.user(employee),
  });

/**
 * The shift is loaded by its id, so the fields can be used only after the first of them has
 * appeared.
 */
async function openEdit(prepared: Prepared, { id }: Shift) {
  await open(prepared, <Nork__EditShiftScreen />, { id });
  await screen.findByText('Start Time');
}

/**
 * The row is pressed first, and the text then goes to the element that carries the row's label.
 */
async function type(row: string, text: string) {
  await press(row);
  fireEvent.changeText(screen.getByLabelText(row), text);
}

/**
 * Takes a New York time: 2031-01-16 09:00 ends up in the lists as 01-16T14:00.
 */
async function moveStart(to: string) {
  await press('Start Time');
  turnWheel(to);
}

async function repeat(choice: string) {
  for (const text of ['Repeat', choice, 'Done']) await press(text);
}

/**
 * Takes one list for each of the weeks of January 15, 22 and 29. It retries because the lists
 * catch up some time after the answer, and it compares order and duplicates as well.
 */
const expectWeeks = (...expected: string[][]) => waitFor(() => expect(weeks).toEqual(expected));
/**
 * Reads the store anew at each call, so it has to be called after the step whose effect is
 * checked.
 */
const remembered = () => AppStoreSetup.getAppState().scheduling;

beforeEach(() => {
  // The real function is kept before the spy replaces it; calling console.error inside the mock
  // would call the mock again without end.
  const { error } = console;
  // No screen lies under the form that it could go back to.
  jest
    .spyOn(console, 'error')
    .mockImplementation((...said) => void (/GO_BACK/.test(said[0]) || error(...said)));
});
// Puts the real console.error back, so the next beforeEach takes hold of that and not of an
// earlier mock.
afterEach(() => jest.restoreAllMocks());

describe('a new shift', () => {
  test('has the break and copies as last typed, keeps them through a refusal, and is remembered', async () => {
    const prepared = prepare();
    await openNew(prepared);
    await type('Unpaid Break', '30');
    // Eight hours less the break of 30 minutes.
    screen.getByText('7h 30m');
    await type('Make More Copies', '2x');
    screen.getByText('Disabled');
    fireEvent(screen.getByLabelText('Require Claim Approval'), 'valueChange', true);

    // The fault is spent on the first press of Add, so the same form goes through on the second.
    prepared.company.faults.add({
      operation: 'CreateShiftMutation',
      kind: 'refuse',
      message: 'Not this week',
    });
    await press('Add');
    await screen.findByText('Not this week');
    // A refused shift must leave no trace in the remembered defaults; they are written once a
    // shift has been made.
    expect(remembered().breakDuration).toBeUndefined();

    await press('Add');
    // Two copies come on top of the shift itself, which makes three at the same time.
    await expectWeeks(Array(3).fill('01-15T14:00'), [], []);
    expect(prepared.db.Shift.list({ breakDuration: 30, requireClaimApproval: true })).toHaveLength(3);
    expect(remembered()).toMatchObject({
      commonShiftTimeOffset: [540, 1020],
      breakDuration: 30,
      requireClaimApproval: true,
    });
  });

  // The lists belong to the schedule that was selected at opening, so shifts made in the newly
  // selected one would be missing from them. The cut request reaches the server but its answer
  // doesn't reach the app, so the second Add repeats a request that has already been carried out.
  test('stays in the schedule from which it was opened, and is made once though the answer was lost', async () => {
    const prepared = prepare();
    const { company, db, schedule } = prepared;
    await openNew(prepared);
    const other = db.Schedule.find(({ id }) => id !== schedule.id)!;
    const selection = { ...schedule, id: other.id, name: other.name };
    act(() => AppStoreSetup.store.dispatch(AppAction.Scheduling.SetSelectedSchedule(selection)));
    await type('Make More Copies', '10');
    company.faults.add({ operation: 'CreateShiftMutation', kind: 'cut' });
    await press('Add');
    await screen.findByText('Error');
    await press('Add');
    // Waits for the second attempt to clear the error, so that the counts below are taken after it
    // and not between the two.
    await waitFor(() => expect(screen.queryByText('Error')).not.toBeOnTheScreen());
    await expectWeeks(Array(11).fill('01-15T14:00'), [], []);
    // Ten copies and the shift itself. A second set would make 22, and the database is counted too
    // because the lists show a single schedule.
    expect(db.Shift.list()).toHaveLength(11);
  });

  test('says that it was created where the filter of the schedule hides it', async () => {
    await openNew(prepare());
    act(() => AppStoreSetup.store.dispatch(AppAction.Scheduling.SetFilter({ shiftStates: ['CONFIRMED'] })));
    await press('Add');
    await screen.findByText('Shift created');
  });

  // Eleven copies are refused, while the ten of an earlier test pass. Choosing a person takes the
  // row for copies away, and its invalid number must then no longer hold up the form.
  test('makes no copies once it is somebody’s, and repeats on the day to which it is moved', async () => {
    const prepared = prepare();
    await openNew(prepared);
    await type('Make More Copies', '11');
    await press('Add');
    screen.getByText(t('new_shift_screen.num_of_copies_error'));
    await pick('Opening', prepared.user('employee'));
    expect(screen.queryByText('Make More Copies')).not.toBeOnTheScreen();
    await repeat('Every week');
    await moveStart('2031-01-16 09:00');
    await press('Add');
    // The series follows the moved start: Thursday the 16th, then the 23rd and the 30th, one shift
    // in each week.
    await expectWeeks(...['16', '23', '30'].map((day) => [`01-${day}T14:00`]));
  });

  test('for two people repeats in the weeks of its rule, each in their first position', async () => {
    const prepared = prepare();
    await openNew(prepared, 'manager');
    await screen.findByText('Shift Lead');
    await press('Add more assignees');
    const asked = await pick('Opening', prepared.user('employee'));
    // The picker of the second row is asked to leave out the person who is already in the first.
    expect(asked).toMatchObject({ excludedUserIds: [prepared.idOf('manager')] });
    // The positions are filled in after a query has answered. Pressing Add earlier would send a
    // shift without one, and the last check would fail.
    await waitFor(() => expect(screen.queryByText('No Position')).not.toBeOnTheScreen());
    await repeat('Every week');
    await press('Add');
    await expectWeeks(...['15', '22', '29'].map((day) => Array(2).fill(`01-${day}T14:00`)));
    // Means something only after the check above, which has shown that there are six shifts; an
    // empty database would pass as well.
    expect(prepared.db.Shift.list({ groupId: null })).toEqual([]);
  });

  // Starting at 6:00 PM, the usual eight hours end at 2:00 AM. Closing time is 5:00 PM on the same
  // day, an hour before the start, so the form refuses to send it. A start at noon makes the same
  // end valid again.
  test('ends a usual length after its start or at closing time, but is never sent ending earlier', async () => {
    const prepared = prepare();
    await openNew(prepared);
    await moveStart('2031-01-15 18:00');
    screen.getByText('2:00 AM');
    await press('Close');
    screen.getByText('5:00 PM');
    await press('Add');
    expect(screen.getAllByText('The shift must end after it starts')).toHaveLength(2);

    await moveStart('2031-01-15 12:00');
    await press('Add');
    await expectWeeks(['01-15T17:00'], [], []);
    // The shift ends at 5:00 PM in New York, and the database also keeps that this end was chosen
    // as closing time.
    expect(prepared.db.Shift.list()).toMatchObject([
      { endTime: '2031-01-15T22:00:00.000Z', endType: 'CLOSE' },
    ]);
  });

  test('warns of what the person that is shown has on in the hours that are shown', async () => {
    const prepared = prepare();
    const { db, addShift, idOf, company } = prepared;
    // In New York this shift lasts from 4:00 PM to 7:00 PM, so it overlaps the usual hours but
    // only touches a shift that starts at 7:00 PM.
    addShift({ startTime: '2031-01-15T21:00:00.000Z', endTime: '2031-01-16T00:00:00.000Z' });
    const { id: _, ...leave } = db.LeaveRequest.find({ state: 'APPROVED' })!;
    // From 8:00 PM to 10:00 PM on the 15th in New York, although both times fall on the 16th in
    // UTC. The other leave is from 10:00 AM to 11:00 AM.
    const evening = { from: '2031-01-16T01:00:00.000Z', to: '2031-01-16T03:00:00.000Z', allDay: false };
    const morning = { from: '2031-01-15T15:00:00.000Z', to: '2031-01-15T16:00:00.000Z', allDay: false };
    for (const hours of [evening, morning])
      db.LeaveRequest.add({ ...leave, ...hours, timezone, employeeId: idOf('employee') });
    await openNew(prepared, 'employee');
    await screen.findByText(
      'Emma Castillo is on leave from 10:00 AM to 11:00 AM and is already scheduled on the selected day.',
    );

    // Begins as the other shift ends, at midnight in UTC.
    await moveStart('2031-01-15 19:00');
    // The form now shows 7:00 PM to 3:00 AM, which meets the evening leave but neither the morning
    // one nor the other shift.
    await screen.findByText('Emma Castillo is on leave from 08:00 PM to 10:00 PM on the selected day.');

    // Makes the query for the next person fail, so there is nothing new to show. The warning about
    // the former person must go all the same, or it would stand beside the wrong name.
    company.faults.add({ operation: 'EmployeeShiftsQuery', kind: 'error' });
    await pick('Emma Castillo', prepared.user('manager'));
    screen.getByText('Marcus Reed');
    expect(screen.queryByText(/is on leave/)).not.toBeOnTheScreen();
  });
});

describe('an edited shift', () => {
  test('moves to another week, and becomes open, with the note of its new job site', async () => {
    const prepared = prepare();
    const { db } = prepared;
    const shift = prepared.addShift({ jobSiteId: null, note: 'Old' });
    await openEdit(prepared, shift);
    await moveStart('2031-01-22 10:00');
    // Picking undefined chooses nobody, which turns the shift into an open one.
    await pick('Emma Castillo', undefined);
    const { id, name } = db.JobSite.list()[0]!;
    await pick('Job Site', { __typename: 'JobSite', id, name, note: 'Back door' });
    await press('Save');
    await screen.findByText('Shift updated');
    // Checked without waiting: the lists have to be right by the time the message appears, with
    // the old week empty and the new one filled.
    expect(weeks).toEqual([[], ['01-22T15:00'], []]);
    expect(db.Shift.get(shift.id)).toMatchObject({ assigneeId: null, jobSiteId: id, note: 'Back door' });
    // The end moved along with the start and kept the eight hours: 600 is 10:00 AM and 1080 is
    // 6:00 PM.
    expect(remembered().commonShiftTimeOffset).toEqual([600, 1080]);
  });

  // A job site without a note leaves the typed one alone, and a site with a note replaces it. When
  // that site is taken away, its note goes too, since it came from there.
  test('loses the note of its former job site, and no other', async () => {
    const prepared = prepare();
    const { id, name } = prepared.db.JobSite.list()[0]!;
    await openEdit(prepared, prepared.addShift({ jobSiteId: null, note: 'Bring gloves' }));
    await pick('Job Site', { __typename: 'JobSite', id, name, note: null });
    screen.getByText('Bring gloves');
    await pick(name, { __typename: 'JobSite', id: 'yard', name: 'Yard', note: 'Back door' });
    screen.getByText('Back door');
    await pick('Yard', undefined);
    screen.getByText('+ Add note...');
  });

  test('that somebody deleted meanwhile leaves its week, and the form keeps what was entered', async () => {
    const prepared = prepare();
    const shift = prepared.addShift();
    await openEdit(prepared, shift);
    await type('Unpaid Break', '45');
    // Removed on the server behind the form's back, so the lists still show the shift until the
    // failed save makes them load again.
    prepared.db.Shift.remove(shift);
    await press('Save');
    await screen.findByText('Error');
    await expectWeeks([], [], []);
    // Eight hours less the 45 minutes that were typed before the failure.
    screen.getByText('7h 15m');
  });

  test('takes up what a colleague changes, but for what was typed, and sends only that', async () => {
    const prepared = prepare();
    const shift = prepared.addShift();
    await openEdit(prepared, shift);
    // Changes the record and then loads the form's query again, as if the app had learned of a
    // colleague's change while the form is open.
    const changeElsewhere = (breakDuration: number) => {
      prepared.db.Shift.update(shift, { breakDuration });
      return act(() => GraphqlClientSetup.client.refetchQueries({ include: ['ShiftQuery'] }));
    };
    await changeElsewhere(30);
    await screen.findByText('7h 30m');
    await type('Unpaid Break', '45');
    await changeElsewhere(60);
    // Still the typed 45 minutes; taking up the colleague's 60 would show 7h.
    screen.getByText('7h 15m');
    const theirs = { assigneeId: prepared.idOf('manager'), note: 'Back door' };
    // This time nothing is loaded again, so the form doesn't know of these values. They survive
    // the save only if it leaves untouched fields out of the request.
    prepared.db.Shift.update(shift, theirs);
    await press('Save');
    await screen.findByText('Shift updated');
    expect(prepared.db.Shift.get(shift.id)).toMatchObject({ breakDuration: 45, ...theirs });
  });

  // Only the end is changed in the form, while a colleague moves the whole shift to the 17th.
  // Sending the end alone would leave a start on the 17th and an end on the 15th, so both must be
  // sent together.
  test('never starts when one person and ends when another has said', async () => {
    const prepared = prepare();
    const { db, addShift } = prepared;
    const shift = addShift();
    // Taken out before the changes because the database updates this same record, which the last
    // check reads again.
    const { startTime } = shift;
    await openEdit(prepared, shift);
    await press('End Time');
    turnWheel('2031-01-15 18:00');
    db.Shift.update(shift, { startTime: '2031-01-17T14:00:00.000Z', endTime: '2031-01-17T22:00:00.000Z' });
    await press('Save');
    await screen.findByText('Shift updated');
    expect(shift).toMatchObject({ startTime, endTime: '2031-01-15T23:00:00.000Z' });
  });

  // The shift lies within the hours that are searched for clashes. The message must name the leave
  // alone, without the words about being already scheduled.
  test('does not clash with itself', async () => {
    const prepared = prepare();
    const { db, idOf } = prepared;
    const shift = prepared.addShift();
    const { id: _, ...leave } = db.LeaveRequest.find({ state: 'APPROVED' })!;
    const day = { from: shift.startTime, to: shift.endTime, allDay: true, timezone };
    db.LeaveRequest.add({ ...leave, ...day, employeeId: idOf('employee') });
    await openEdit(prepared, shift);
    await screen.findByText('Emma Castillo is on leave all day on the selected day.');
  });

  // Makes a weekly series of three, on the 15th, 22nd and 29th, and hands out the middle one so
  // that a scope has a shift before it and one after it.
  function prepareSeries() {
    const prepared = prepare();
    startSeries(prepared.context, prepared.addShift(), 'FREQ=WEEKLY;INTERVAL=1;COUNT=3');
    return { prepared, second: prepared.db.Shift.find({ startTime: '2031-01-22T14:00:00.000Z' })! };
  }

  // The numbers are the UTC hours expected in the three weeks after the second shift is moved from
  // 14:00 to 15:00. The first shift changes with the whole series alone, the third with every
  // scope but the first.
  test.each([
    ['Only this shift', 14, 15, 14],
    ['This and future shifts', 14, 15, 15],
    ['All shifts', 15, 15, 15],
  ])('shows in every week of "%s", chosen again after a failure', async (scope, first, second, third) => {
    const { prepared, second: shift } = prepareSeries();
    await openEdit(prepared, shift);
    await moveStart('2031-01-22 10:00');
    prepared.company.faults.add({ operation: 'UpdateShiftMutation', kind: 'refuse', message: 'Try later' });
    // The first round is refused, and the second must ask for the scope again instead of reusing
    // the earlier answer.
    for (const outcome of ['Try later', 'Shift updated']) {
      await press('Save');
      await press(scope);
      await screen.findByText(outcome);
    }
    await expectWeeks([`01-15T${first}:00`], [`01-22T${second}:00`], [`01-29T${third}:00`]);
  });

  // The cleared rule differs from that of the series, so the sheet offers no single shift. Ending
  // it from the second shift on keeps the first two and removes the third.
  test('ends its series when the repetition is cleared, which one shift alone cannot', async () => {
    const { prepared, second } = prepareSeries();
    await openEdit(prepared, second);
    await repeat('Does not repeat');
    await press('Save');
    await screen.findByText('All shifts');
    expect(screen.queryByText('Only this shift')).not.toBeOnTheScreen();
    await press('This and future shifts');
    await expectWeeks(['01-15T14:00'], ['01-22T14:00'], []);
  });

  // The shift has no series yet, so Save sends it at once. The later two shifts appear because a
  // rule without a scope makes the lists reload.
  test('begins a series without a question', async () => {
    const prepared = prepare();
    await openEdit(prepared, prepared.addShift());
    await repeat('Every week');
    await press('Save');
    await expectWeeks(['01-15T14:00'], ['01-22T14:00'], ['01-29T14:00']);
  });
});

/**
 * The props are exactly the argument of createShifts, so a test passes variables and onCompleted
 * straight through.
 */
function CreateAll(list: Parameters<ReturnType<typeof ShiftCreationHooks.useCreateShifts>[0]>[0]) {
  const [createShifts] = ShiftCreationHooks.useCreateShifts();
  return <Text onPress={() => createShifts(list)}>Create</Text>;
}

test('a list of shifts is created, and called so once, if none is refused', async () => {
  const { company, db, schedule, addShift } = prepare();
  const { startTime, endTime, breakDuration } = addShift();
  const input = { startTime, endTime, breakDuration, timezone, scheduleId: schedule.id };
  const completed: number[] = [];
  // Records how many shifts exist at the moment of the call, which shows both how often it is
  // called and that the creations were done by then.
  const onCompleted = () => void completed.push(db.Shift.list().length);
  await mount(<CreateAll variables={[{ input }, { input }]} onCompleted={onCompleted} />, {
    as: 'owner',
    company,
  });
  company.faults.add({ operation: 'CreateShiftMutation', kind: 'refuse', message: 'Not now' });
  await press('Create');
  await screen.findByText('Not now');
  // The shift from addShift and the one of the two that wasn't refused; a refusal doesn't stop the
  // rest of the list.
  await waitFor(() => expect(db.Shift.list()).toHaveLength(2));
  await press('Create');
  // The second press adds both, from two to four. A call after the first round would have left a 2
  // in front.
  await waitFor(() => expect(completed).toEqual([4]));
});

// The shift belongs to Market Hall while Harbour Street is the selected schedule, so the picker
// must take its schedule from the shift.
test('a rejected shift goes to somebody of its own schedule', async () => {
  const prepared = prepare();
  const scheduleId = prepared.db.Schedule.find({ name: 'Market Hall' })!.id;
  const { id } = prepared.addShift({ state: 'REJECTED', scheduleId });
  await open(prepared, <Nork__ReassignShiftScreen />, { id });
  await screen.findByText('Start Time');
  expect(screen.queryByText('Repeat')).not.toBeOnTheScreen();
  expect(await pick('Emma Castillo', prepared.user('manager'))).toMatchObject({
    schedule: { id: scheduleId },
  });
  await press('Save');
  await screen.findByText('Shift updated');
  expect(prepared.db.Shift.get(id)?.assigneeId).toBe(prepared.idOf('manager'));
  // It can't be reassigned any longer, which is no error on a screen that closes.
  screen.getByText('Start Time');
});

// The message takes the place of the whole form, so there is no Save button either.
test('somebody without the right gets no form', async () => {
  const prepared = prepare();
  await open(prepared, <Nork__EditShiftScreen />, { id: prepared.addShift().id }, 'employee');
  await screen.findByText(/^Oops/);
  expect(screen.queryByText('Save')).not.toBeOnTheScreen();
});
