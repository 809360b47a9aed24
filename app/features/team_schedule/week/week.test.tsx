/*
 * Mounts the week grid, and the tab around it, against a sample server that runs inside the
 * process, and checks what a user would see and press. Most tests begin with `plan()`, which puts
 * two shifts into a week of 2038; they then change the server's `db` directly, make the app fetch,
 * and look for the labels of the chips. The Apollo client, the store and the navigation are the
 * app's own, so an expectation covers the way from the answer through the cache to the screen.
 * Order matters: `loaded()` has to come before a change on the server, or a request still under
 * way could bring it in early.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays, addHours, addWeeks, differenceInMinutes, subHours, subMinutes } from 'date-fns';
import { useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { DateFormat } from '#/core/time/DateFormat';
import { WeekMonth } from '#/core/time/WeekMonth';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import * as Cell from '#/features/team_schedule/grid/Nork__ShiftsScheduleScreen_ShiftCell';
import { Nork__EnhancedScheduleTab } from '#/features/team_schedule/Nork__EnhancedScheduleTab';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { TeamShifts } from '#/features/team_schedule/TeamShifts';
import { WeekVariables } from '#/features/team_schedule/WeekVariables';
import { Nork__ShiftsScheduleScreen_AWeekView as AWeekView } from '#/features/team_schedule/week/Nork__ShiftsScheduleScreen_AWeekView';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { type Schedule, Shift } from '#/graphql/Fragments';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { HeldAnswersLink } from '#/graphql/links/HeldAnswersLink';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { deviceFacts } from '#/platform/deviceFacts';
import { mount } from '#/testing/mount';
import { moveClock } from '#/testing/moveClock';
import { press } from '#/testing/press';
import { addMember, addUser } from '#server/rules/members';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

const { client } = GraphqlClientSetup;
// Far from the sample company's own shifts, in a week in which no clock changes.
const week = new Date(2038, 5, 7);
const nextWeek = addDays(week, 7);
/**
 * The shifts are made in the zone of the machine and the labels are read in it too, so 9:15 is
 * 9:15 wherever the tests run.
 */
const zone = Intl.DateTimeFormat().resolvedOptions().timeZone;

/** Emma works on Tuesday and Nina on Wednesday, from a quarter past nine. */
function plan() {
  // A server for each plan, so the shifts one test adds or removes aren't there for the next.
  const company = createServer();
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const { id, name } = db.Schedule.find({ name: 'Harbour Street' })!;
  // A confirmed shift of the schedule serves as the pattern. Its id is dropped, so that a copy
  // doesn't claim the identity of the original; the state stays, which makes new shifts confirmed
  // ones.
  const { id: _, ...pattern } = db.Shift.find({ scheduleId: id, state: 'CONFIRMED' })!;
  // `day` counts from Monday the 7th: 1 is Tuesday 8, 8 is Tuesday 15 in `nextWeek`, and -1 is the
  // Sunday before.
  const add = (who: PersonName, day: number) => {
    const start = addHours(addDays(week, day), 9.25);
    const times = {
      startTime: start.toISOString(),
      endTime: addHours(start, 8).toISOString(),
      timezone: zone,
    };
    // Eight hours less a break of 30 minutes make the 7h30m of one shift, and two such shifts the
    // total of 15h 0m. With `endType` null the chip shows the time of the end.
    const plain = { endType: null, recurrenceId: null, groupId: null, breakDuration: 30 };
    return db.Shift.add({ ...pattern, ...times, ...plain, assigneeId: person(db, who).id });
  };
  const schedule: Schedule = { __typename: 'Schedule', id, name, default: true, defaultJobSite: null };
  for (const entry of db.Availability.list()) db.Availability.remove(entry);
  // She joins in one of the tests.
  for (const entry of db.ScheduleUser.list({ userId: person(db, 'payroll').id }))
    db.ScheduleUser.remove(entry);
  const emmas = add('employee', 1);
  add('inTwoWorkspaces', 2);
  const before = [AppAction.Scheduling.SetSelectedSchedule(schedule)];
  return { company, db, add, emmas, before };
}

/**
 * Open at the end, because the label goes on with more, such as the state of the shift.
 */
const emmasChip = /^Emma Castillo, Tuesday 8, 9:15a - 5:15p/;
/**
 * Asks the client and not the screen: chips can already be there while further pages or a refetch
 * are still on their way.
 */
const isLoading = () =>
  [...client.getObservableQueries('active')].some((one) => one.getCurrentResult().loading);
const loaded = () => waitFor(() => expect(isLoading()).toBe(false));

/**
 * A hook can only run inside a component, so `TwoWeeks` hands its function out on render. It is
 * undefined until that is mounted.
 */
let reload: ReturnType<typeof ShiftLists.useReload>;
function TwoWeeks() {
  reload = ShiftLists.useReload();
  return [week, nextWeek].map((one) => <AWeekView key={+one} week={one} />);
}

// This ends the spies, also after a failed expectation, but not fake timers. Tests that move the
// clock go back to real ones themselves.
afterEach(() => jest.restoreAllMocks());

test.each<[PersonName, { plans: boolean; addsPeople: boolean }]>([
  ['manager', { plans: true, addsPeople: true }],
  ['shiftPlanner', { plans: true, addsPeople: false }],
  ['employee', { plans: false, addsPeople: false }],
])('the grid offers the %s what their rights say', async (as, rights) => {
  await mount(<AWeekView week={week} />, { ...plan(), as });
  const chip = await screen.findByLabelText(emmasChip);
  // Compared as one object, so a failure shows at once which of the four differ.
  expect({
    newShift: screen.queryByLabelText('Nina Kowalski, Tuesday 8, New Shift') !== null,
    hours: screen.queryAllByText('7h30m').length > 0,
    total: screen.queryByLabelText('Total, 15h 0m') !== null,
    addsPeople: screen.queryByLabelText('Add employees to Harbour Street schedule') !== null,
  }).toEqual({
    newShift: rights.plans,
    hours: rights.plans,
    total: rights.plans,
    addsPeople: rights.addsPeople,
  });

  // The menu opens for whoever holds the chip, and only its entries depend on the rights. A plain
  // press leads everybody to the details.
  fireEvent(chip, 'longPress');
  expect(screen.queryByLabelText('Edit') !== null).toBe(rights.plans);
  fireEvent.press(chip);
  expect(navigate.ref.getCurrentRoute()?.name).toBe('SHIFT_DETAILS_SCREEN');
});

test('a refused deletion leaves the chip, and the next one takes it away', async () => {
  // Presses the first button of the dialog at once, so a deletion is confirmed without anything on
  // the screen.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  const { company } = await mount(<AWeekView week={week} />, { ...plan(), as: 'manager' });
  const destroy = async () => {
    // After the refusal the chip has to take presses again before the second round can begin.
    await waitFor(() => expect(screen.getByLabelText(emmasChip)).toBeEnabled());
    fireEvent(screen.getByLabelText(emmasChip), 'longPress');
    fireEvent.press(screen.getByLabelText('Delete'));
  };
  // The fault is used up by the first request, so the same steps succeed the second time.
  company.faults.add({ operation: 'DestroyShiftMutation', kind: 'refuse' });
  await destroy();
  await screen.findByText('Error');
  await destroy();
  await screen.findByText('Shift deleted');
  expect(screen.queryByLabelText(emmasChip)).not.toBeOnTheScreen();
});

test('an identical answer renders no row, and a changed shift only its own', async () => {
  // The spy replaces the export on the module object, and still calls the real cell.
  const cell = jest.spyOn(Cell, 'Nork__ShiftsScheduleScreen_ShiftCell');
  // A row has several cells, so names are counted once. A cell without an employee gives
  // undefined.
  const renderedRows = () => [...new Set(cell.mock.calls.map(([{ day }]) => day.employee?.name))];
  const planned = plan();
  await mount(<AWeekView week={week} />, { ...planned, as: 'manager' });
  await screen.findByLabelText(emmasChip);
  const members = planned.db.ScheduleUser.list({ scheduleId: planned.emmas.scheduleId });
  // Without this, the empty list expected below would also come from a grid that has hardly
  // rendered anything.
  await waitFor(() => expect(renderedRows().length).toBeGreaterThan(members.length / 2));
  await loaded();

  // Forgets the calls of the first rendering but keeps the spy in place.
  cell.mockClear();
  await act(() => client.refetchQueries({ include: 'active' }));
  expect(renderedRows()).toEqual([]);

  // A closing shift shows CL in place of its end, which makes the change visible in the one chip.
  planned.db.Shift.update(planned.emmas, { endType: 'CLOSE' });
  await act(() => client.refetchQueries({ include: 'active' }));
  await screen.findByText('9:15a\nCL');
  expect(renderedRows()).toEqual(['Emma Castillo']);
});

test('a shift moves to another week and person without a request, and copies come with a reload', async () => {
  const planned = plan();
  // Seven and ten make Thursday 17, so the second week has a shift of its own to wait for.
  planned.add('employee', 10);
  await mount(<TwoWeeks />, { ...planned, as: 'manager' });
  await screen.findByLabelText(/^Emma Castillo, Thursday 17, 9:15a/);
  await loaded();

  const shift = CacheRecords.readFragment(client.cache, Shift, planned.emmas.id)!;
  // Ten days after Tuesday 8 is Friday 18, in the second week, and without an assignee the shift
  // is an open one. Only the cache is written; the server still has it on the 8th.
  const moved = {
    ...shift,
    assignee: null,
    startTime: addDays(shift.startTime, 10),
    endTime: addDays(shift.endTime, 10),
  };
  act(() => CacheRecords.writeFragment(client.cache, Shift, moved));
  await screen.findByLabelText(/^Open Shift, Friday 18, 9:15a/);
  expect(screen.queryByLabelText(emmasChip)).not.toBeOnTheScreen();

  // Known to the server alone until `reload` asks for this schedule again.
  planned.add('owner', 12);
  await act(() => reload(planned.emmas.scheduleId));
  await screen.findByLabelText(/^Helen Marsh, Saturday 19, 9:15a/);
});

test('a week with more shifts than a page holds comes whole', async () => {
  const planned = plan();
  // Has to be no less than the page the app asks for, which grows with the members. If it were
  // smaller, Emma's shift could come with the first page and the test would pass without any
  // paging.
  const pageSize = 21 * planned.db.ScheduleUser.list({ scheduleId: planned.emmas.scheduleId }).length + 35;
  // The day before the week is loaded with it, and fills the first page.
  for (let count = 0; count < pageSize; count++) planned.add('owner', -1);
  await mount(<AWeekView week={week} />, { ...planned, as: 'manager' });
  await screen.findByLabelText(emmasChip);
  // These shifts are loaded, but `useWeekData` filters out what its days don't hold.
  expect(screen.queryByLabelText(/^Helen Marsh, .*9:15a/)).not.toBeOnTheScreen();
});

test('a new member gets a row while the grid stays, and another schedule shows nothing of it', async () => {
  const planned = plan();
  const { db, emmas, company } = planned;
  await mount(<AWeekView week={week} />, { ...planned, as: 'owner' });
  const chip = await screen.findByLabelText(emmasChip);
  await loaded();

  db.ScheduleUser.add({ scheduleId: emmas.scheduleId, userId: person(db, 'payroll').id, rank: 999 });
  // Only the members are asked for here. The variables of the other two queries name them, so
  // those load anew, and `useLastLoaded` bridges the gap with the earlier answer.
  await act(() => client.refetchQueries({ include: ['ScheduleQuery'] }));
  await screen.findByLabelText('Grace Turner');
  await loaded();
  // This is the element found before the reload. A grid that had been taken away and built again
  // would have another one.
  expect(chip).toBeOnTheScreen();

  // With the shifts of the other schedule dropped, nothing can cover up old ones. The scope has
  // changed as well, so the last loaded answer must not be used.
  company.faults.add({ operation: 'ShiftsQuery', kind: 'drop' });
  const { id, name } = db.Schedule.find({ name: 'Market Hall' })!;
  const other: Schedule = { __typename: 'Schedule', id, name, default: false, defaultJobSite: null };
  act(() => AppStoreSetup.store.dispatch(AppAction.Scheduling.SetSelectedSchedule(other)));
  await screen.findByText('Retry');
  expect(screen.queryByLabelText(emmasChip)).not.toBeOnTheScreen();
});

let reopen = () => {};
function Reopened() {
  const [count, setCount] = useState(0);
  // A new key makes React discard the view and mount another. Its state is lost, while the cache
  // stays full.
  reopen = () => setCount(count + 1);
  return <AWeekView key={count} week={week} />;
}

test('a large cached week shows its first rows at once, and totals when all is read', async () => {
  const planned = plan();
  const { db, emmas, add } = planned;
  for (let number = 0; number < 20; number++) {
    const name = `Worker ${number}`;
    const names = { firstName: 'Worker', lastName: `${number}`, name };
    const user = addUser(db, {
      ...names,
      email: `${number}@factory.example`,
      phoneNumber: null,
      timezone: zone,
    });
    addMember({ db }, user, { scheduleIds: [emmas.scheduleId] });
    // `add` takes only the sample's people, so the shift is made for Emma and then passed on.
    // Twenty times 7.5 hours and the planned 15 make 165.
    db.Shift.update(add('employee', 3), { assigneeId: user.id });
  }
  await mount(<Reopened />, { ...planned, as: 'manager' });
  await screen.findByLabelText('Total, 165h 0m');
  await loaded();

  // Spied on only now, so the requests of the first opening don't count.
  const requests = jest.spyOn(globalThis, 'fetch');
  act(reopen);
  // Looked up without waiting: the chip must come from the cache in the very first rendering.
  expect(screen.getByLabelText(emmasChip)).toBeOnTheScreen();
  // Takes the first total that appears, whatever it says. One that summed up only the first rows
  // would fail here.
  expect(await screen.findByLabelText(/^Total, /)).toHaveAccessibleName('Total, 165h 0m');
  await loaded();
  const asked = requests.mock.calls.map(([, request]) => String(request?.body));
  // The query is skipped while the week is partial, and asks once afterwards.
  expect(asked.filter((body) => body.includes('"ShiftsQuery"'))).toHaveLength(1);
});

test('whoever has a shift has a row: a helper from elsewhere, and who was archived on another phone', async () => {
  const planned = plan();
  const { db, company, emmas } = planned;
  // `plan()` took her off the schedule, so the shift is her only reason for a row.
  planned.add('payroll', 3);
  await mount(<AWeekView week={week} />, { ...planned, as: 'manager' });
  await screen.findByLabelText(/^Grace Turner, Thursday 10, 9:15a/);
  // New shifts are for members.
  expect(screen.queryByLabelText('Grace Turner, Friday 11, New Shift')).toBeNull();
  await loaded();

  // Goes to the server directly as the owner, so the app on this phone hears nothing of it until
  // it refetches.
  const owner = company.contextFor(person(db, 'owner').id, db.Shift.get(emmas.id)!.workspaceId!);
  const query = `mutation { archiveMember(input: { userId: "${emmas.assigneeId}" }) { errors { type } } }`;
  expect((await company.execute({ query }, owner)).data).toEqual({ archiveMember: { errors: [] } });
  await act(() => client.refetchQueries({ include: 'active' }));
  // Her row loses the cells for new shifts first, and stays as long as her shift does.
  await waitFor(() => expect(screen.queryByLabelText('Emma Castillo, Friday 11, New Shift')).toBeNull());
  expect(screen.getByLabelText(emmasChip)).toBeOnTheScreen();

  db.Shift.update(emmas, { assigneeId: person(db, 'inTwoWorkspaces').id });
  await act(() => client.refetchQueries({ include: 'active' }));
  await screen.findByLabelText(/^Nina Kowalski, Tuesday 8, 9:15a/);
  expect(screen.queryByLabelText('Emma Castillo')).toBeNull();
  expect(screen.getByLabelText(/^Grace Turner, Thursday 10, 9:15a/)).toBeOnTheScreen();
});

test('an empty week that a colleague has filled meanwhile shows that, and invites nobody to copy', async () => {
  const planned = plan();
  await mount(<AWeekView week={nextWeek} />, { ...planned, as: 'manager' });
  await screen.findByText('Copy Shifts');
  // Added after the week was loaded as empty, so the button is still offered on old knowledge.
  planned.add('employee', 8);
  await press('Copy Shifts');
  await screen.findByLabelText(/^Emma Castillo, Tuesday 15, 9:15a/);
  // Still the screen that `mount` opened, so the press has led nowhere.
  expect(navigate.ref.getCurrentRoute()?.name).toBe('TEST_SCREEN');
});

test('a reload for one schedule leaves the weeks of the others readable without a connection', async () => {
  const planned = plan();
  const { scheduleId } = planned.emmas;
  await mount(<TwoWeeks />, { ...planned, as: 'manager' });
  await screen.findByLabelText(emmasChip);
  await loaded();
  // Apollo keeps a list under a field name that includes its arguments, so the schedule's id can
  // be found in the key.
  const lists = (id: string) =>
    Object.keys(GraphqlClientSetup.cache.lookup('ROOT_QUERY') ?? {}).filter(
      (key) => key.startsWith('shifts:') && key.includes(id),
    ).length;
  const other = planned.db.Schedule.find({ name: 'Market Hall' })!;
  const kept = WeekVariables.of(week, { scheduleId: other.id }).shifts;
  // Fills the cache without a component that watches the list, so nothing fetches it again once it
  // is dropped.
  await act(() => client.query({ query: ShiftsNorkQuery.Query, variables: kept }));
  await act(() => reload(scheduleId));
  // The two mounted weeks come back after their reload. For the other schedule, the next reload
  // leaves 0, as nobody shows it.
  expect([lists(scheduleId), lists(other.id)]).toEqual([2, 1]);
  await act(() => reload(other.id));
  expect([lists(scheduleId), lists(other.id)]).toEqual([2, 0]);
});

let age = (_minutes: number) => {};
function OpenTab() {
  const [lastRefetchDataAt, setLastRefetchDataAt] = useState(new Date());
  age = (minutes) => setLastRefetchDataAt(subMinutes(new Date(), minutes));
  // The week must be the focused one, since `useWeekData` refreshes no other.
  const clock = { focusedWeek: week, lastRefetchDataAt, setLastRefetchDataAt };
  return (
    <SchedulerWeekContext.Provider value={{ ...SchedulerWeekContext.defaultContext, ...clock }}>
      <AWeekView week={week} />
    </SchedulerWeekContext.Provider>
  );
}

// A slow device fetches only the shifts again and a faster one all its queries; the confirmation
// has to arrive in both cases.
test.each([2, 8])('a phone with %i GB learns of a confirmation after five minutes', async (gigabytes) => {
  jest.spyOn(deviceFacts, 'getTotalMemory').mockResolvedValue(gigabytes * 1024 ** 3);
  const { db, emmas, ...planned } = plan();
  db.Shift.update(emmas, { state: 'ASSIGNED' });
  await mount(<OpenTab />, { ...planned, as: 'manager' });
  await screen.findByLabelText(/^Emma Castillo, Tuesday 8, .*Awaiting To Confirm/);
  await loaded();
  db.Shift.update(emmas, { state: 'CONFIRMED' });
  act(() => age(6));
  await screen.findByLabelText(/^Emma Castillo, Tuesday 8, .*Confirmed/);
});

test('the old weeks take no presses once another schedule is picked', async () => {
  const planned = plan();
  const { id, name } = planned.db.Schedule.find({ name: 'Market Hall' })!;
  const other: Schedule = { __typename: 'Schedule', id, name, default: false, defaultJobSite: null };
  // Brings the pager to the week of the plan, as it would otherwise open at the current one.
  const timeRange: [string, string] = [week.toISOString(), WeekMonth.Week.endOfWeek(week).toISOString()];
  const before = [...planned.before, AppAction.Scheduling.SetFilter({ timeRange })];
  await mount(<TeamShifts type_="member" />, { ...planned, before, as: 'employee' });
  // A press that worked would end at the shift's details, so an unchanged route means that it was
  // ignored.
  const routeAfterPress = () => {
    fireEvent.press(screen.getByLabelText(emmasChip));
    return navigate.ref.getCurrentRoute()?.name;
  };
  await screen.findByLabelText(emmasChip);
  act(() => AppStoreSetup.store.dispatch(AppAction.Scheduling.SetPickedSchedule(other)));
  expect(routeAfterPress()).toBe('TEST_SCREEN');
  // The copy of the old one in the store is refreshed meanwhile.
  act(() => AppStoreSetup.store.dispatch(planned.before[0]!));
  expect(routeAfterPress()).toBe('TEST_SCREEN');
  // Once the picked schedule is the selected one, the pick has served its purpose and is cleared.
  act(() => AppStoreSetup.store.dispatch(AppAction.Scheduling.SetSelectedSchedule(other)));
  expect(AppStoreSetup.getAppState().scheduling.pickedSchedule).toBeUndefined();
});

test('a schedule that somebody else has deleted gives way to the default one', async () => {
  const planned = plan();
  const { db } = planned;
  const { id, name } = db.Schedule.find({ name: 'Market Hall' })!;
  const other: Schedule = { __typename: 'Schedule', id, name, default: false, defaultJobSite: null };
  // Replaces the `before` of the plan, so Harbour Street can only be selected later through the
  // app's own fallback.
  const before = [AppAction.Scheduling.SetSelectedSchedule(other)];
  await mount(<TeamShifts type_="member" />, { ...planned, before, as: 'employee' });
  await screen.findAllByText('LF');
  await loaded();

  const deleted = db.Schedule.get(id)!;
  db.Schedule.remove(deleted);
  db.FormerSchedule.add({ ...deleted });
  await act(() => client.refetchQueries({ include: ['ScheduleQuery'] }));
  await waitFor(() =>
    expect(AppStoreSetup.store.getState().scheduling.selectedSchedule?.name).toBe('Harbour Street'),
  );
});

/** Opens the pager, and turns it by some weeks. */
async function turnBy(weeks: number) {
  // One accessibility action turns one week, so no swipe has to be imitated. What comes back is a
  // function, because the label changes with the week in view.
  const pager = await screen.findByRole('adjustable');
  const actionName = weeks > 0 ? 'increment' : 'decrement';
  for (let turned = 0; turned < Math.abs(weeks); turned += 1)
    fireEvent(pager, 'accessibilityAction', { nativeEvent: { actionName } });
  return () => pager.props.accessibilityLabel;
}
const firstDay = (weeks: number) =>
  DateFormat.formatShortDate(WeekMonth.Week.make(addWeeks(new Date(), weeks)));
/**
 * A calendar week and no fixed number of minutes: it is an hour longer or shorter when the clocks
 * change in it.
 */
const passWeek = () => moveClock(differenceInMinutes(addWeeks(new Date(), 1), new Date()));

// The numbers are weeks counted from the start, one for each week that passes. The past one, -1,
// stays for the first; after the second, the current week, 2, takes its place.
test.each([
  ['planned, until it is the current one', 2, [2, 2, 3]],
  ['past, while the pager has it', -1, [-1, 2, 3]],
])('when a new week begins, one stays in view that is %s', async (_, turned, expected) => {
  await mount(<TeamShifts type_="member" />, { ...plan(), as: 'employee' });
  // Worked out before the clock moves, because `firstDay` counts from now.
  const days = expected.map(firstDay);
  const shown = await turnBy(turned);
  const page = () =>
    screen.UNSAFE_root.findAll(
      ({ props }) => props.onSettled && shown().startsWith(DateFormat.formatShortDate(props.week)),
    )[0];
  const before = page();
  expect(before).toBeDefined();
  for (const [passed, day] of days.entries()) {
    passWeek();
    expect(shown()).toMatch(`${day} - `);
    // Or its list would begin at the top again.
    expect(page() === before).toBe(expected[passed] === turned);
  }
  jest.useRealTimers();
});

test('the week in view stays on a phone that travels west, where all weeks begin later', async () => {
  // Taken before the spy is set, or the mock would call itself.
  const { make } = WeekMonth.Week;
  const further = jest.spyOn(WeekMonth.Week, 'make');
  // Weeks as in a zone six hours further east: Monday 0:00 becomes Sunday 18:00 on this clock.
  // Restoring the function is the journey west.
  further.mockImplementation((date) => subHours(make(addHours(date, 6)), 6));
  await mount(<TeamShifts type_="member" />, { ...plan(), as: 'employee' });
  const shown = await turnBy(2);
  further.mockRestore();
  const planned = firstDay(2);
  moveClock(24 * 60);
  expect(shown()).toMatch(`${planned} - `);
  jest.useRealTimers();
});

test.each([
  ['when a new one begins', passWeek],
  ['when the finger slides on after the long press', () => turnBy(1)],
])("a shift's menu ends with its week, %s", async (_, leaveWeek) => {
  const { EndSchedulerWalkthrough, EndSchedulerAvailabilityWalkthrough } = AppAction.SchedulerWalkthrough;
  const { before, ...planned } = plan();
  const tab = (
    <Nork__EnhancedScheduleTab>
      <TeamShifts type_="manager" />
    </Nork__EnhancedScheduleTab>
  );
  await mount(tab, {
    ...planned,
    before: [
      ...before,
      ...[EndSchedulerWalkthrough(), EndSchedulerAvailabilityWalkthrough()].map(
        AppAction.Walkthrough.SchedulerWalkthroughAction,
      ),
    ],
    as: 'manager',
  });
  const [chip] = await screen.findAllByLabelText(/^Marcus Reed, .* Shift Lead/);
  // Then the pager keeps the weeks beside the one in view.
  await loaded();
  fireEvent(chip!, 'longPress');
  expect(screen.getByLabelText('Details')).toBeOnTheScreen();
  await leaveWeek();
  // Hidden elements count too, since the pager keeps neighbouring weeks mounted and a menu could
  // live on out of view.
  expect(screen.queryByLabelText('Details', { includeHiddenElements: true })).toBeNull();
  jest.useRealTimers();
});

test('an answer waits while something moves', async () => {
  const planned = plan();
  await mount(<AWeekView week={week} />, { ...planned, as: 'manager' });
  await screen.findByLabelText(emmasChip);
  await loaded();
  planned.db.Shift.remove(planned.emmas);

  const execute = jest.spyOn(planned.company, 'execute');
  const release = HeldAnswersLink.hold();
  // Not awaited, because it can't finish before `release`.
  act(() => void client.refetchQueries({ include: ['ShiftsQuery'] }));
  await waitFor(() => expect(execute).toHaveBeenCalled());
  // Waits for the server's answer and one more frame. Otherwise the chip might still be there
  // merely because nothing had arrived yet.
  await act(() =>
    Promise.resolve(execute.mock.results[0]?.value).then(() => new Promise(requestAnimationFrame)),
  );
  expect(screen.getByLabelText(emmasChip)).toBeOnTheScreen();
  act(release);
  await waitFor(() => expect(screen.queryByLabelText(emmasChip)).not.toBeOnTheScreen());
});

test.each(['SchedulesQuery', 'ScheduleQuery', 'ShiftsQuery'])(
  'a failed %s is an error with a retry, and the selection stays',
  async (operation) => {
    const { company, before } = plan();
    const timeRange: [string, string] = [week.toISOString(), WeekMonth.Week.endOfWeek(week).toISOString()];
    company.faults.add({ operation, kind: 'drop' });
    await mount(<TeamShifts type_="member" />, {
      company,
      as: 'employee',
      before: [
        ...before,
        AppAction.Scheduling.SetFilter({ timeRange, shiftStates: ['CONFIRMED', 'READY', 'LATE'] }),
      ],
    });
    const retry = await screen.findByText('Retry');
    expect(AppStoreSetup.store.getState().scheduling.selectedSchedule?.name).toBe('Harbour Street');
    fireEvent.press(retry);
    await screen.findByLabelText(emmasChip);
    // Three states are filtered and two are named, so READY adds no word of its own. `getByText`
    // throws if the sentence is missing.
    screen.getByText('Confirmed and late shifts from Mon, 07 Jun 2038 to Sun, 13 Jun 2038');
  },
);
