/*
 * Tests the task screens against a sample server whose records can be read directly, so what is
 * shown can be compared with what was stored. Faults added to the server delay, refuse, drop or
 * cut an operation, which brings out the tick shown in advance, its rollback and the reload after
 * a failure. The last tests deal with days: the workspace's time zone and the passing of midnight.
 * Names and counts such as "1/4" come from the sample data and change with it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { wholeDays } from '#/core/time/wholeDays';
import { ChecklistAssignmentsNorkQuery } from '#/features/documents/ChecklistOperations';
import { Nork__TaskListsScreen } from '#/features/documents/tasks/Nork__TaskListsScreen';
import { Nork__TodayTasksScreen } from '#/features/documents/tasks/Nork__TodayTasksScreen';
import { ChecklistAssignmentsQuery as HomeQuery } from '#/features/home/HomeOperations';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { moveClock } from '#/testing/moveClock';
import { press } from '#/testing/press';
import { dayStart } from '#server/core';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

// Timers faked in one test must not carry over into the next.
afterEach(() => jest.useRealTimers());

/**
 * Waiting for "Opening" makes sure that the lists have loaded. `task` looks the record up anew at
 * each call, so it can be polled inside waitFor.
 */
async function openLists() {
  const { company } = await mount(<Nork__TodayTasksScreen />, { as: 'manager', name: 'TODAY_TASKS_SCREEN' });
  await screen.findByText('Opening');
  return { company, task: (name: string) => company.db.Task.find({ name }) };
}
/**
 * Matches only the beginning, because the text of a row may go on with a person and a time. The
 * name goes into the pattern unescaped and must hold no special characters.
 */
const box = (name: string) => screen.getByRole('checkbox', { name: new RegExp(`^${name}`) });
const float = 'Count the float of both tills';

test('quick taps show at once and reach the server in their order, also when the first is slow', async () => {
  const { company, task } = await openLists();
  // With the first answer held back, the second tap is made while the first mutation is still
  // under way. Without the shared serialization key the undo could overtake it, and the log would
  // not read FINISH, UNDO_FINISH.
  company.faults.add({ operation: 'FinishTaskMutation', kind: 'delay', delay: 400 });
  await press(float);
  await waitFor(() => expect(box(float)).toBeChecked());
  await press(float);
  await waitFor(() =>
    expect(task(float)?.completedLog.map(({ type }) => type)).toEqual(['FINISH', 'UNDO_FINISH']),
  );
  await waitFor(() => expect(box(float)).not.toBeChecked());
});

test('a parent follows its sub-tasks, as it does on the server', async () => {
  const { task } = await openLists();
  await press('Set the tables');
  expect(screen.queryByText('Complete')).not.toBeOnTheScreen();
  // One of the three sub-tasks is done from the start, so this tick makes "2/3". The parent is
  // still open, and the list stays at "1/4".
  await press('Terrace');
  await screen.findByText('2/3');
  expect(screen.getByText('1/4')).toBeOnTheScreen();
  // The third sub-task completes the parent, which lifts the list from "1/4" to "2/4".
  fireEvent.press(box('Bar'));
  await screen.findByText('2/4');
  await waitFor(() => expect(task('Set the tables')?.state).toBe('DONE'));
  // This one was already done, so the press unticks it. The parent reopens with it, and the list
  // falls back to "1/4".
  await press('Dining room');
  await screen.findByText('1/4');
  await waitFor(() => expect(task('Set the tables')?.state).toBe('IN_PROGRESS'));
});

test.each(['refuse', 'drop'] as const)('"%s" unticks a sub-task and its parent', async (kind) => {
  const { company, task } = await openLists();
  await press('Set the tables');
  await press('Terrace');
  // The first tick has to be stored before the fault is added, or the fault could hit the wrong
  // mutation.
  await waitFor(() => expect(task('Terrace')?.state).toBe('DONE'));
  company.faults.add({ operation: 'FinishTaskMutation', kind, delay: 400 });
  fireEvent.press(box('Bar'));
  // "2/4" is the state shown in advance, with sub-task and parent both ticked, and the delay
  // leaves time to see it. "1/4" comes once the failure has rolled both back, while the earlier
  // tick stays.
  await screen.findByText('2/4');
  await screen.findByText('1/4');
  expect(box('Bar')).not.toBeChecked();
  expect(box('Terrace')).toBeChecked();
});

test('a tick whose answer is lost ends as the server has it', async () => {
  const { company, task } = await openLists();
  // Here the server carries the mutation out and only the answer is lost. The rollback takes the
  // tick away, and the reload after the failure brings it back.
  company.faults.add({ operation: 'FinishTaskMutation', kind: 'cut' });
  await press(float);
  await screen.findByText(/Check your internet connection/);
  await waitFor(() => expect(box(float)).toBeChecked());
  expect(task(float)?.state).toBe('DONE');
});

test('a task with a description is completed and undone on its own page', async () => {
  await openLists();
  // Its description makes the row open a page instead of ticking the task, so the button there
  // does the work.
  await press('Check the extinguishers');
  await press('Complete');
  await screen.findByText(/marked this task as completed on/);
  await press('Undo');
  await screen.findByText('Complete');
});

test('the home’s short answer leaves the full lists whole', async () => {
  await openLists();
  const { client } = GraphqlClientSetup;
  const variables = { filter: {} };
  // Both queries use the same empty filter and so meet in the same cached list. readQuery gives
  // null as soon as one field is missing, which shows whether the home's answer has cut the full
  // one short.
  await act(async () => {
    await client.query({ query: HomeQuery, variables });
    expect(client.readQuery({ query: ChecklistAssignmentsNorkQuery.Query, variables })).not.toBeNull();
  });
});

test('the open screen takes another filter', async () => {
  await openLists();
  // The key of the lists is made from the filter, so another filter mounts them anew instead of
  // leaving the old ones in place.
  await act(async () => navigate('TODAY_TASKS_SCREEN', { filter: { assignableType: 'JOB_SITE' } }));
  await waitFor(() => expect(screen.queryByText('Opening')).not.toBeOnTheScreen());
  await screen.findByText('Fire safety');
});

// At any hour, one of these is on another day than the phone.
test.each(['Pacific/Kiritimati', 'Pacific/Pago_Pago'])(
  'today is the workspace’s day in %s',
  async (timezone) => {
    // The two zones are 25 hours apart and so never share a date, which leaves at least one of
    // them off the phone's.
    const company = createServer();
    const { db } = company;
    db.Workspace.update(sampleWorkspace(db, 'restaurants'), { timezone });
    const opening = db.ChecklistAssignment.find({ checklistId: db.Checklist.find({ name: 'Opening' })!.id })!;
    // The assignment moves to the start of the current day in the new zone, so it is found only if
    // the screen reckons its day there too.
    db.ChecklistAssignment.update(opening, { date: dayStart(new Date().toISOString(), timezone) });
    await mount(<Nork__TaskListsScreen />, { as: 'manager', company });
    await screen.findByText('Opening');
  },
);

/**
 * The start time is what counts here: a filter with one is moved on to the current day by the
 * screen, while an empty filter would stay as it is.
 */
const ofToday = { filter: wholeDays(new Date(), new Date()) };
test.each([
  ['company', <Nork__TaskListsScreen key="" />, undefined],
  ['person', <Nork__TodayTasksScreen key="" />, ofToday],
])(
  'a %s’s lists of the day show a retry after a failure, and move on after midnight',
  async (_, lists, params) => {
    // The fault is added before mounting so that it meets the very first load. A failed load must
    // offer a retry and not pass for an empty list.
    const company = createServer();
    company.faults.add({ operation: 'ChecklistAssignmentsQuery', kind: 'drop' });
    await mount(lists, { as: 'manager', company, params });
    const retry = await screen.findByText('Retry');
    expect(screen.queryByText('Nothing left on the list')).not.toBeOnTheScreen();
    fireEvent.press(retry);
    await screen.findByText('Opening');

    // Two whole days, so midnight is passed at whatever hour the test runs.
    moveClock(2 * 24 * 60);
    await screen.findByText('Nothing left on the list');
  },
);
