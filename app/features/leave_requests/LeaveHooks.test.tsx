/*
 * Checks that what the client shows after a leave mutation agrees with the server. `Screen` and
 * `Watch` render nothing: they run the hooks and keep the results in module variables, which the
 * tests read and call from outside React. The first test leads one company through a chain of
 * changes and compares a snapshot from `shown` with another taken after a refetch. The second
 * covers a request that the loaded list never held.
 */
import { act, waitFor } from '@testing-library/react-native';
import { LeaveHooks } from '#/features/leave_requests/LeaveHooks';
import { LeaveRequestsNorkQuery, LeaveVariables } from '#/features/leave_requests/LeaveRequestsListQuery';
import { TimesheetsNorkQuery } from '#/features/timesheets/TimesheetsListQuery';
import type { LeaveFilter } from '#/graphql/schema.generated';
import { mount } from '#/testing/mount';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

const useScreen = (me: string) => ({
  timesheets: TimesheetsNorkQuery.use({
    filter: { employeeIds: [me], referenceObjectTypes: ['LEAVE_REQUEST'] },
  }),
  create: LeaveHooks.useSubmitLeave()[0],
  draft: LeaveHooks.useDraftLeave()[0],
  submit: LeaveHooks.useSubmitDraftLeave()[0],
  approve: LeaveHooks.useApproveLeaves()[0],
  reject: LeaveHooks.useRejectLeave()[0],
  withdraw: LeaveHooks.useWithdrawLeave()[0],
  cancel: LeaveHooks.useCancelLeave()[0],
  destroy: LeaveHooks.useDestroyLeave()[0],
});

/**
 * Replaced at each render of `Screen`, so read it at the moment of use: a copy kept across a
 * change would hold old results.
 */
let hooks: ReturnType<typeof useScreen>;
/**
 * Keyed by the name of the `Watch`. It outlives a test, and a later mount under the same name
 * overwrites the entry.
 */
const lists: Record<string, ReturnType<typeof LeaveRequestsNorkQuery.use>> = {};

function Screen({ me }: { me: string }) {
  hooks = useScreen(me);
  return null;
}

function Watch({ name, filter }: { name: string; filter: LeaveFilter }) {
  lists[name] = LeaveRequestsNorkQuery.use({ filter });
  return null;
}

/**
 * Looks the results up at each call, which lets `waitFor` see the loading flags of the newest
 * render.
 */
const queries = () => [hooks.timesheets, ...Object.values(lists)];

async function shown() {
  await waitFor(() => expect(queries().filter(({ loading }) => loading)).toHaveLength(0));
  return {
    timesheets: hooks.timesheets.items.map(({ id }) => id),
    lists: Object.entries(lists).map(([name, { items, result }]) => ({
      name,
      rows: items.map(({ id, state }) => `${id} ${state}`),
      count: result.data?.leaveRequests.totalCount,
    })),
  };
}

test('after every change the lists, their counts and the timesheets are what a refetch shows', async () => {
  const company = createServer();
  const { db } = company;
  const [me, owner, employee] = (['manager', 'owner', 'employee'] as const).map(
    (name) => person(db, name).id,
  ) as [string, string, string];
  const asked = db.LeaveRequest.find({ employeeId: employee, state: 'SUBMITTED' })!;
  const other = db.LeaveRequest.find({ approverId: owner, state: 'SUBMITTED' })!;
  db.LeaveRequest.update(other, { requesterId: owner, employeeId: me, approverId: me });
  const { from, to, days, timezone, leaveCategoryId } = asked;
  // The leave made below has these same dates, which `myShifts` and `week` filter by.
  const period = { fromTime: from, toTime: to };
  const filters: Record<string, LeaveFilter> = {
    pending: LeaveVariables.pending(me).filter,
    all: LeaveVariables.all(me).filter,
    own: LeaveVariables.own(me).filter,
    ownPending: LeaveVariables.own(me, { leaveStates: ['SUBMITTED'] }).filter,
    myShifts: { leaveStates: ['APPROVED'], employeeIds: [me], ...period },
    week: {
      leaveStates: ['APPROVED'],
      scheduleIds: [db.Schedule.find({ name: 'Harbour Street' })!.id],
      ...period,
    },
  };
  await mount(
    <>
      <Screen me={me} />
      {Object.entries(filters).map(([name, filter]) => (
        <Watch key={name} name={name} filter={filter} />
      ))}
    </>,
    { as: 'manager', company },
  );
  await shown();

  const on = (leaveId: string) => ({ variables: { input: { leaveId } } });
  // Finds the last record when the step runs, not when `steps` is built, because an earlier step
  // has yet to create it.
  const onLatest = () => on(db.LeaveRequest.list().at(-1)!.id);
  const made = (approverId: string) => ({
    variables: {
      input: {
        employeeId: me,
        approverId,
        leaveCategoryId,
        from,
        to,
        days,
        timezone,
        allDay: true,
        paid: true,
      },
    },
  });
  const steps = {
    approve: () => hooks.approve({ variables: { input: { leaveIds: [asked.id] } } }),
    'withdraw what another requested': () => hooks.withdraw(on(other.id)),
    'ask the owner': () => hooks.create(made(owner)),
    withdraw: () => hooks.withdraw(onLatest()),
    submit: () => hooks.submit(onLatest()),
    'approved at once': () => hooks.create(made(me)),
    cancel: () => hooks.cancel(onLatest()),
    delete: () => hooks.destroy(onLatest()),
    draft: () => hooks.draft(made(me)),
    'submit, approved at once': () => hooks.submit(onLatest()),
  };
  for (const [step, run] of Object.entries(steps)) {
    const before = await shown();
    await act(run);
    const after = await shown();
    // A step that changed nothing on screen would pass the comparison below without proving
    // anything. `step` is in both objects so that a failure names it.
    expect({ step, ...after }).not.toEqual({ step, ...before });
    await act(() => Promise.all(queries().map(({ refetch }) => refetch())));
    expect({ step, ...after }).toEqual({ step, ...(await shown()) });
  }
}, 90_000);

test('the count stays right when a request that came after the first page was loaded is approved', async () => {
  const company = createServer();
  const { db } = company;
  const me = person(db, 'owner').id;
  await mount(
    <>
      <Screen me={me} />
      <Watch name="pending" filter={LeaveVariables.pending(me).filter} />
    </>,
    { as: 'owner', company },
  );
  const count = () => lists.pending?.result.data?.leaveRequests.totalCount;
  await waitFor(() => expect(count()).toBe(12));

  // Changes the server's record alone: the loaded list still says 12 while the server has 13.
  // Approval brings the server back to 12, whereas taking one off the loaded count would give 11.
  const late = db.LeaveRequest.update(db.LeaveRequest.find({ state: 'DRAFT' })!, {
    state: 'SUBMITTED',
    approverId: me,
  });
  await act(() => hooks.approve({ variables: { input: { leaveIds: [late.id] } } }));
  // `late` is the server's live record, so its state shows that the approval arrived there.
  expect(late.state).toBe('APPROVED');
  await waitFor(() => expect(count()).toBe(12));
});
