/*
 * Tests the home screen against a sample server whose data and faults each test controls. Most
 * tests mount the home for one role, wait until it is shown, change the server's database directly
 * and then expect the new state on the screen. As such a change reaches the application through no
 * mutation of its own, only a fetch can make it visible.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useContext } from 'react';
import { Button } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { HomeTabRefetchContext } from '#/features/home/HomeTabRefetchContext';
import { Nork__EnhancedHomeTab } from '#/features/home/Nork__EnhancedHomeTab';
import { Nork__HomeScreen } from '#/features/home/Nork__HomeScreen';
import { navigate } from '#/navigation/api/navigate';
import { connection } from '#/platform/connection';
import { deviceFacts } from '#/platform/deviceFacts';
import { clockedShift } from '#/testing/clockedShift';
import { mount } from '#/testing/mount';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

/**
 * Waits for a heading that the tests take as the sign that the home has loaded. The long timeout
 * leaves room for a slow first render.
 */
const shown = () => screen.findByText('My Team', {}, { timeout: 15_000 });

test.each([
  ['payroll', true],
  ['employee', false],
] as const)('%s has no snapshot of today, and one of the week: %s', async (as, hasWeek) => {
  await mount(<Nork__HomeScreen />, { as });
  await shown();
  expect(screen.queryByText("Today's Snapshot")).not.toBeOnTheScreen();
  // queryByText gives null when nothing matches, so the comparison turns presence into the boolean
  // of the table.
  expect(screen.queryByText("This Week's Snapshot") !== null).toBe(hasWeek);
});

test('a schedule that could not be loaded is not called empty, and can be retried', async () => {
  const company = createServer();
  // Only the two schedule queries fail. The tasks, which have a query of their own, must still
  // appear below.
  for (const operation of ['MyShiftsQuery', 'NextShiftsQuery'])
    company.faults.add({ operation, kind: 'error' });
  await mount(<Nork__HomeScreen />, { as: 'employee', company });
  await shown();
  expect(screen.queryByText(/don't have any scheduled shifts|Rest up/)).not.toBeOnTheScreen();
  expect(screen.getByText("Today's Tasks")).toBeOnTheScreen();
  expect(screen.getAllByText('Could not be loaded.')).not.toHaveLength(0);
  company.faults.clear();
  // One press on the first retry is expected to clear every failure message, not just the one
  // beside it.
  fireEvent.press(screen.getAllByText('Retry')[0]!);
  await waitFor(() => expect(screen.queryAllByText('Could not be loaded.')).toHaveLength(0));
});

test("a new owner's list waits for the product guide above it", async () => {
  const company = createServer();
  // Finishes the steps up to the third, so the owner is part of the way through the list.
  for (const step of company.db.WorkspaceGetStartedStep.list())
    if (step.order <= 3) company.db.WorkspaceGetStartedStep.update(step, { state: 'FINISHED' });
  // Makes the steps arrive two seconds late, which is when a list that didn't wait would show up
  // without the guide.
  company.faults.add({ operation: 'WorkspaceGetStartedStepsQuery', kind: 'delay', delay: 2000, times: 2 });
  await mount(<Nork__HomeScreen />, { as: 'newOwner', company });
  await shown();
  // getByText and not findByText: the guide must be there at the moment the list appears, and
  // waiting for it would hide a late arrival.
  expect(screen.getByText('Maybe later')).toBeOnTheScreen();
});

/** A component that renders gives new props to what it returns. */
const allProps = () => screen.UNSAFE_root.findAll(() => true).map((node) => [node, node.props] as const);

test.each([
  ['at work', [600], /^\d\d:\d\d:\d\d$/],
  ['on a break', [9000, 60], /^\d\d:\d\d:\d\d ☕/],
])(
  '%s, a tick renders nothing of the home but the timer',
  async (_, punches, time) => {
    await mount(<Nork__HomeScreen />, { as: 'employee', company: clockedShift({ punches }).company });
    await screen.findByText(time, {}, { timeout: 15_000 });

    // Counts the nodes whose props object is a new one after a tick, leaving out those that hold
    // the new time as their children. Nodes that were added count as well, since they have no
    // earlier props.
    async function renderedByTick() {
      const before = new Map(allProps());
      const text = screen.getByText(time).props.children;
      await waitFor(() => expect(screen.getByText(time).props.children).not.toBe(text), { timeout: 15_000 });
      const next = screen.getByText(time).props.children;
      return allProps().filter(([node, props]) => before.get(node) !== props && props.children !== next)
        .length;
    }
    // During the first ticks answers still arrive, and the card changes its look.
    let others = await renderedByTick();
    // Gives the home up to ten more ticks to settle and stops at the first that renders nothing
    // else. A home that renders on every tick never reaches 0 and fails.
    for (let tick = 0; others > 0 && tick < 10; tick++) others = await renderedByTick();
    expect(others).toBe(0);
  },
  60_000,
);

function TimePasses() {
  // Moves the last refetch back by 360,000 ms, six minutes, which is past the limit of five
  // without any waiting or fake timers.
  const { setLastRefetchDataAt } = useContext(HomeTabRefetchContext.context);
  return (
    <Button title="Six minutes later" onPress={() => setLastRefetchDataAt(new Date(Date.now() - 360_000))} />
  );
}

test('back from approving, the snapshot counts what is left', async () => {
  const { company } = await mount(<Nork__HomeScreen />, { as: 'payroll' });
  await shown();
  // Matches a count of at least 1, so the 0 expected at the end can't have been there from the
  // start.
  await screen.findByText(/^[1-9]\d*$/);
  fireEvent.press(screen.getByText('Pending Timesheets'));
  await screen.findByText('TIMESHEETS_SCREEN');
  for (const timesheet of company.db.Timesheet.list({ state: 'SUBMITTED' }))
    company.db.Timesheet.update(timesheet, { state: 'APPROVED' });
  act(() => navigate.back());
  await screen.findByText('0');
});

test('a home that was offline shows what has happened since, whatever waits for another company', async () => {
  // Stands in for the device's connection: the listeners are collected here so that the test can
  // tell them of a change itself.
  const listeners = new Set<(isOnline: boolean) => void>();
  const isOnline = jest.spyOn(connection, 'isOnline').mockReturnValue(true);
  jest.spyOn(connection, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  const change = (value: boolean) =>
    act(() => {
      // The new value is set before the listeners hear of it, because a listener may ask isOnline
      // in its turn.
      isOnline.mockReturnValue(value);
      for (const listener of listeners) listener(value);
    });
  const { company } = await mount(<Nork__HomeScreen />, { as: 'payroll' });
  await shown();
  await screen.findByText(/^[1-9]\d*$/);
  // An unsent punch of the same user but of another workspace. It stays in the queue and must not
  // keep this home from refetching.
  const unsent = {
    id: 'punch',
    operationType: 'mutation' as const,
    name: 'SyncTimeCardPunchesMutation',
    variables: {},
    createdAt: '',
    userId: person(company.db, 'payroll').id,
    workspaceId: 'elsewhere',
  };
  act(() => AppStoreSetup.store.dispatch(AppAction.ApolloQueue.AddOperation(unsent)));
  change(false);
  // Approved while the home is offline, so the old count stands until the connection is back.
  for (const timesheet of company.db.Timesheet.list({ state: 'SUBMITTED' }))
    company.db.Timesheet.update(timesheet, { state: 'APPROVED' });
  change(true);
  await screen.findByText('0');
});

test('a home that opens with an unsent punch shows what the server has made of it', async () => {
  const { company, db, shift, card } = clockedShift();
  // Its shift was given away meanwhile, so this becomes work without a shift.
  db.Shift.update(shift, { assigneeId: person(company.db, 'manager').id });
  // An hour ago, as the punch was made before the application opened.
  const atTime = new Date(Date.now() - 3_600_000).toISOString();
  const unsent = AppAction.ApolloQueue.AddOperation({
    id: 'punch',
    operationType: 'mutation',
    name: 'SyncTimeCardPunchesMutation',
    variables: { input: { punches: [{ timeCardId: card.id, atTime, punchType: 'CLOCK_IN' }] } },
    createdAt: '',
    userId: card.creatorId,
    workspaceId: card.workspaceId ?? '',
  });
  // Holds the answer back for a second, so that the home's first queries can run before the punch
  // has been taken in.
  company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind: 'delay', delay: 1000 });
  await mount(<Nork__HomeScreen />, { as: 'employee', company, before: [unsent] });
  await screen.findByText('Clock Out', {}, { timeout: 15_000 });
});

test('a focused home refetches what is more than five minutes old', async () => {
  jest.spyOn(deviceFacts, 'getTotalMemory').mockResolvedValue(8 * 1024 ** 3);
  const company = createServer();
  // The real provider is needed around both: the default context has a setter that does nothing,
  // so the button would have no effect.
  await mount(
    <Nork__EnhancedHomeTab>
      <Nork__HomeScreen />
      <TimePasses />
    </Nork__EnhancedHomeTab>,
    { as: 'manager', company },
  );
  await screen.findByText('Requests for You', {}, { timeout: 15_000 });
  const [leave] = company.db.LeaveRequest.list({
    state: 'SUBMITTED',
    approverId: person(company.db, 'manager').id,
  });
  // The test relies on the sample data having a submitted leave request for this manager.
  company.db.LeaveRequest.update(leave!, { reason: 'Changed meanwhile' });

  // Matched without regard to case, because React Native's Button shows its title in capitals on
  // Android.
  fireEvent.press(screen.getByText(/Six minutes later/i));
  await screen.findByText('Changed meanwhile', {}, { timeout: 15_000 });
});
