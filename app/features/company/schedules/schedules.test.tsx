/*
 * Tests adding, editing and deleting schedules on a test server, with checks on the visible text,
 * the server's records and the app store. Several tests change the server's data, or make it lose
 * an answer, between opening the form and saving, so the order of their steps is part of what they
 * test. The edit helper gives them a loaded form for a schedule found by name.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__EditScheduleScreen } from '#/features/company/schedule_form/Nork__EditScheduleScreen';
import { Nork__NewScheduleScreen } from '#/features/company/schedule_form/Nork__NewScheduleScreen';
import { Nork__SchedulesScreen } from '#/features/company/schedules/Nork__SchedulesScreen';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { Schedule } from '#/graphql/Fragments';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { pick } from '#/testing/pick';
import { press } from '#/testing/press';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

/**
 * The tests use it to refetch a query and to read a record from the cache.
 */
const { client } = GraphqlClientSetup;

// The deletion test replaces alert.show; restoring it keeps the mock from reaching other tests.
afterEach(() => jest.restoreAllMocks());

/**
 * The server is created before mounting, because the route needs the schedule's id. Waiting for
 * the name matters too: until the query has answered there is no field to edit.
 */
async function edit(name: string, as: PersonName) {
  const company = createServer();
  const schedule = company.db.Schedule.find({ name })!;
  await mount(<Nork__EditScheduleScreen />, { as, company, params: { scheduleId: schedule.id } });
  await screen.findByDisplayValue(name);
  return { company, schedule };
}

test('a new schedule needs a name, and keeps it over a refusal', async () => {
  const { company } = await mount(<Nork__NewScheduleScreen />, { as: 'owner' });
  await press('Save');
  await screen.findByText('Please enter a name');
  const field = screen.getByPlaceholderText('Schedule name');
  fireEvent.changeText(field, 'Market Hall');
  await press('Save');
  // The name is taken, so the server refuses it. The next line finds the field by that very name,
  // which proves that the form has kept it.
  await screen.findByText('Market Hall exists already');
  fireEvent.changeText(screen.getByDisplayValue('Market Hall'), 'Annex');
  await press('Save');
  await screen.findByText('Schedule created');
  // Another press after the success must not create a second record, so the list below still has
  // one entry.
  await press('Save');
  expect(company.db.Schedule.list({ name: 'Annex' })).toHaveLength(1);
});

test('a new name leaves the members and the job site that a colleague has chosen meanwhile', async () => {
  const { company, schedule } = await edit('Market Hall', 'owner');
  // Serves both to add the membership and to look it up after the save.
  const joined = { scheduleId: schedule.id, userId: person(company.db, 'payroll').id };
  company.in(schedule.workspaceId!).db.ScheduleUser.add({ ...joined, rank: 99 });
  // Brings the colleague's new member to the client while the form is open. The form must take it
  // in and not remove it again when it saves.
  await act(() => client.refetchQueries({ include: ['ScheduleQuery'] }));
  fireEvent.changeText(screen.getByDisplayValue('Market Hall'), 'Old Market');
  const defaultJobSiteId = company.db.JobSite.find({ name: 'Market Hall Counter' })!.id;
  // The job site changes after the name was edited, and this time the test asks for no refetch.
  // The save has to send the name without putting the old job site back.
  company.db.Schedule.update(schedule, { defaultJobSiteId });
  await press('Save');
  await screen.findByText('Schedule updated');
  expect(company.db.Schedule.get(schedule.id)).toMatchObject({ name: 'Old Market', defaultJobSiteId });
  expect(company.db.ScheduleUser.find(joined)).toBeDefined();
});

test('what is changed back after a lost answer is changed back on the server', async () => {
  const { company, schedule } = await edit('Market Hall', 'owner');
  const { db } = company;
  // Reads the members from the server anew at each call, so it can be used before and after a
  // save.
  const getMembers = () => db.ScheduleUser.list({ scheduleId: schedule.id }).map(({ userId }) => userId);
  // Takes the whole new selection: a member whose id is not in the list is removed.
  const choose = (ids: string[]) =>
    pick(
      'Employees',
      ids.map((id) => ({ __typename: 'User', id, name: db.User.get(id)!.name })),
    );
  const before = getMembers();
  const payroll = person(db, 'payroll').id;
  // With this fault the server carries out the update, but the answer is lost. The screen reports
  // an error although the name and the members have changed, as the checks below show.
  company.faults.add({ operation: 'UpdateScheduleMutation', kind: 'cut' });
  fireEvent.changeText(screen.getByDisplayValue('Market Hall'), 'Old Market');
  // Drops the first member and adds another: [a, b, c] becomes [b, c, payroll]. Both a removal and
  // an addition are then to be undone.
  await choose([...before.slice(1), payroll]);
  await press('Save');
  await screen.findByText(/^Something went wrong/);
  expect(db.Schedule.get(schedule.id)?.name).toBe('Old Market');
  expect(getMembers()).toEqual([...before.slice(1), payroll]);

  // These are the values that the form was opened with. Compared with those alone, nothing would
  // seem changed and nothing would be sent, so the save has to go by what the server holds now.
  fireEvent.changeText(screen.getByDisplayValue('Old Market'), 'Market Hall');
  await choose(before);
  await press('Save');
  await screen.findByText('Schedule updated');
  expect(db.Schedule.get(schedule.id)?.name).toBe('Market Hall');
  // Sorted, as the first member was added anew and may stand elsewhere. sort works in place, hence
  // the copy of before.
  expect(getMembers().sort()).toEqual([...before].sort());
});

test('a stored filter follows the name of its schedule', async () => {
  const { id, name } = (await edit('Market Hall', 'owner')).schedule;
  // void keeps the callback from returning the dispatched action to act, which looks at what it
  // returns.
  act(() => void AppStoreSetup.store.dispatch(AppAction.Leaves.SetAllFilter({ schedules: [{ id, name }] })));
  fireEvent.changeText(screen.getByDisplayValue(name), 'Old Market');
  await press('Save');
  await screen.findByText('Schedule updated');
  // The filter keeps a copy of the name beside the id, so the save has to update the store as
  // well.
  expect(AppStoreSetup.getAppState().leaves.allFilter?.schedules).toEqual([{ id, name: 'Old Market' }]);
});

test('an unchanged job site takes no right to job sites', async () => {
  await edit('Harbour Street', 'shiftPlanner');
  // Saved without an edit, by someone who would be refused if the job site were sent along.
  await press('Save');
  await screen.findByText('Schedule updated');
});

test('a deleted schedule leaves the list, the selection and the stored filters; the default one stays', async () => {
  // Answers the confirmation at once by pressing the first button that the alert is given.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [destroy]) => destroy?.onPress?.());
  const { company } = await mount(<Nork__SchedulesScreen />, { as: 'owner' });
  await screen.findByText(/^Default • \d+ employees$/);
  // Harbour Street is the default schedule. queryByLabelText returns null where getByLabelText
  // would throw, which makes the absence testable.
  expect(screen.queryByLabelText('Delete: Harbour Street')).not.toBeOnTheScreen();
  const { id } = company.db.Schedule.find({ name: 'Market Hall' })!;
  // Works because the mounted list has already put the schedule into the cache.
  const schedule = CacheRecords.readFragment(client.cache, Schedule, id)!;
  const schedules = [schedule];
  // A filter on another schedule, which the deletion must leave alone.
  const ofAnother = { schedules: [{ id: 'another', name: 'Annex' }] };
  // Puts the schedule into the selection and into filters of timesheets, leaves and dashboard,
  // next to values that have to survive.
  act(() => {
    const { dispatch } = AppStoreSetup.store;
    dispatch(AppAction.Scheduling.SetSelectedSchedule(schedule));
    dispatch(AppAction.Timesheets.SetAllFilter({ schedules, timesheetStates: ['APPROVED'] }));
    dispatch(AppAction.Timesheets.SetPendingFilter(ofAnother));
    dispatch(AppAction.Leaves.SetPendingFilter({ schedules }));
    dispatch(AppAction.Dashboard.SetOverviewDashboardFilter({ schedules }));
  });

  fireEvent.press(screen.getByLabelText('Delete: Market Hall'));
  await screen.findByText('Schedule Market Hall deleted');
  // Waits separately, as the message may appear before the card is gone.
  await waitFor(() => expect(screen.queryByText('Market Hall')).not.toBeOnTheScreen());
  const { scheduling, timesheets, leaves, dashboard } = AppStoreSetup.getAppState();
  expect(scheduling.selectedSchedule).toBeUndefined();
  // The schedules go from the filter while its timesheet states stay. A filter that held nothing
  // else is dropped as a whole, which leaves leaves and dashboard empty. toEqual ignores keys
  // whose value is undefined.
  expect(timesheets).toEqual({ allFilter: { timesheetStates: ['APPROVED'] }, pendingFilter: ofAnother });
  expect([leaves, dashboard]).toEqual([{}, {}]);
});
