/*
 * Runs the timesheet mutations against a sample server and checks what the cache shows afterwards.
 * Components that render nothing publish their hook results in the module variables `hooks` and
 * `lists`, so a test can call mutations and read data from outside React. One test compares the
 * cached lists with fresh server answers after each change, one does the same for the comments,
 * and one approves a large batch.
 */
import { act, waitFor } from '@testing-library/react-native';
import { TimesheetHooks } from '#/features/timesheets/TimesheetHooks';
import { TimesheetCommentsNorkQuery, TimesheetNorkQuery } from '#/features/timesheets/TimesheetOperations';
import { TimesheetsNorkQuery, TimesheetVariables } from '#/features/timesheets/TimesheetsListQuery';
import { TimesheetsQuery } from '#/features/timesheets/TimesheetsListQuery.generated';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import type { TimesheetFilter } from '#/graphql/schema.generated';
import { mount } from '#/testing/mount';
import { replaceTimesheets } from '#/testing/replaceTimesheets';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

const useScreen = (id: string) => ({
  timesheet: TimesheetNorkQuery.use({ id }).item,
  comments: TimesheetCommentsNorkQuery.use({ id }),
  create: TimesheetHooks.useSubmitTimesheet()[0],
  draft: TimesheetHooks.useDraftTimesheet()[0],
  submit: TimesheetHooks.useSubmitDraftTimesheet()[0],
  approve: TimesheetHooks.useApproveTimesheets()[0],
  reject: TimesheetHooks.useRejectTimesheet()[0],
  withdraw: TimesheetHooks.useWithdrawTimesheet()[0],
  destroy: TimesheetHooks.useDestroyTimesheet()[0],
  update: TimesheetHooks.useUpdateTimesheet()[0],
  resubmit: TimesheetHooks.useResubmitTimesheet()[0],
});

/**
 * Replaced on every render. Read it again after each `act`, since a copy kept from before holds
 * old data.
 */
let hooks: ReturnType<typeof useScreen>;
const lists = new Map<TimesheetFilter, ReturnType<typeof TimesheetsNorkQuery.use>>();

function Hooks({ id }: { id: string }) {
  hooks = useScreen(id);
  return null;
}

/**
 * One component per filter, because the number of filters differs between tests and a component
 * must call the same hooks on each render.
 */
function Listed({ filter }: { filter: TimesheetFilter }) {
  lists.set(filter, TimesheetsNorkQuery.use({ filter }));
  return null;
}

/**
 * The map outlives a test, so it is emptied first; otherwise lists of the test before would be
 * waited for and compared too.
 */
async function watch(id: string, filters: TimesheetFilter[], options: Parameters<typeof mount>[1]) {
  lists.clear();
  const listed = filters.map((filter) => <Listed key={JSON.stringify(filter)} filter={filter} />);
  await mount(
    <>
      <Hooks id={id} />
      {listed}
    </>,
    options,
  );
  await settled();
}

/**
 * A missing timesheet also counts as not settled. The one being watched must therefore survive all
 * steps, which is why they delete 2 and 20 but not 1.
 */
const settled = () =>
  waitFor(() =>
    expect(!hooks.timesheet || [hooks.comments, ...lists.values()].some(({ loading }) => loading)).toBe(
      false,
    ),
  );

type Answer = {
  timesheets: {
    totalCount: number;
    edges: { node: { id: string } }[];
    pageInfo: { hasNextPage: boolean; endCursor: string };
  };
};

/**
 * Collects the ids of all pages by calling itself with the end cursor until no page is left.
 * `no-cache` keeps these answers out of the cache, where they would repair the very lists under
 * test.
 */
async function onServer(filter: TimesheetFilter, after?: string): Promise<string[]> {
  const variables = GraphQLVariables.withoutAbsent({ filter, after }) as never;
  const { data } = await GraphqlClientSetup.client.query({
    query: TimesheetsQuery as never,
    variables,
    fetchPolicy: 'no-cache',
  });
  const { edges, pageInfo } = (data as Answer).timesheets;
  const ids = edges.map(({ node }) => node.id);
  return pageInfo.hasNextPage ? [...ids, ...(await onServer(filter, pageInfo.endCursor))] : ids;
}

/**
 * A list with further pages is compared only as far as it is loaded: with 10 of 24 items, against
 * the server's first 10 ids. The count must still equal the full 24. `step` and `filter` stand on
 * both sides just to show up in a failure.
 */
async function expectListsAsOnServer(step: string) {
  await settled();
  for (const [filter, { items, hasNextPage, result }] of lists) {
    const ids = await onServer(filter);
    expect({
      step,
      filter,
      ids: items.map(({ id }) => id),
      count: result.data?.timesheets.totalCount,
    }).toEqual({
      step,
      filter,
      ids: hasNextPage ? ids.slice(0, items.length) : ids,
      count: ids.length,
    });
  }
}

// Fifteen steps with six lists each make at least 90 reads from the server, hence the long timeout
// at the end.
test('after every change each list and its count are what the server has, on loaded pages and beyond', async () => {
  const company = createServer();
  const me = person(company.db, 'payroll').id;
  // Odd indexes belong to the signed-in person, which makes 12 of the 24.
  const sheets = replaceTimesheets(company, 24, (index) =>
    index % 2 ? { employeeId: me, creatorId: me } : {},
  );
  const id = (index: number) => sheets[index]!.id;
  const on = (index: number, more = {}) => ({ variables: { input: { timesheetId: id(index), ...more } } });
  const times = (day: string) => ({ from: `${day}T09:00:00.000Z`, to: `${day}T10:00:00.000Z` });
  const made = (day: string) => ({
    variables: { input: { employeeId: me, timezone: 'UTC', ...times(day) } },
  });
  // The filters differ in what they test, so a change can enter one list and leave another.
  // Resubmitting on 6 March and creating on 7 March, for example, both fall within the two days of
  // the time range.
  const filters: TimesheetFilter[] = [
    TimesheetVariables.pending(new Date()).filter,
    TimesheetVariables.all(new Date()).filter,
    { employeeIds: [me], timesheetStates: ['SUBMITTED'] },
    { timesheetStates: ['APPROVED', 'REJECTED'], referenceObjectTypes: ['NONE'] },
    { fromTime: '2024-03-06T00:00:00.000Z', toTime: '2024-03-07T23:59:59.999Z' },
    { scheduleIds: [sheets[0]!.scheduleId!], timesheetStates: ['DRAFT'] },
  ];
  await watch(id(1), filters, { as: 'payroll', company });

  // The steps run in the order written and build on each other: 1 is rejected before it is
  // resubmitted, and 3 and 21 are withdrawn before they are submitted. Loading the next page in
  // between makes the later steps work on longer lists.
  const steps = {
    'approve, also on a later page': () =>
      hooks.approve({ variables: { input: { timesheetIds: [id(0), id(9), id(10)] } } }),
    reject: () => hooks.reject(on(1)),
    'resubmit on another day': () => hooks.resubmit(on(1, times('2024-03-06'))),
    withdraw: () => hooks.withdraw(on(3)),
    'withdraw on a later page': () => hooks.withdraw(on(21)),
    submit: () => hooks.submit(on(3)),
    'delete on a later page': () => hooks.destroy(on(20)),
    delete: () => hooks.destroy(on(2)),
    create: () => hooks.create(made('2024-03-07')),
    'next page': async () => [...lists.values()].forEach((list) => void list.fetchMore()),
    'submit on a later page': () => hooks.submit(on(21)),
    'draft long ago': () => hooks.draft(made('2023-01-01')),
    'move far back': () => hooks.update(on(4, times('2023-06-01'))),
    'give to another': () => hooks.update(on(5, { employeeId: sheets[0]!.employeeId })),
    // Timesheet 0 was approved in the first step. Whatever the server answers to this, the lists
    // have to match it.
    refused: () => hooks.reject(on(0)),
  };
  for (const [step, run] of Object.entries(steps)) {
    await act(run);
    await expectListsAsOnServer(step);
  }
}, 60_000);

test('the comments say what happened, as the server will', async () => {
  const company = createServer();
  const { id } = replaceTimesheets(company, 1)[0]!;
  await watch(id, [], { as: 'owner', company });
  await act(() => hooks.reject({ variables: { input: { timesheetId: id } } }));
  await act(() => hooks.resubmit({ variables: { input: { timesheetId: id, breaks: [{ duration: 15 }] } } }));

  // Leaves out ids and times, so comments made on the phone can equal those of the server.
  const shown = () =>
    hooks.comments.items.map(({ content, data, author }) => ({ content, data, by: author.id }));
  await waitFor(() =>
    expect(shown().map(({ content }) => content.split(' ')[0])).toEqual([
      'Rejected',
      'Resubmitted',
      'Approved',
    ]),
  );
  // Kept from before the refetch, so the last check compares the comments added locally with the
  // server's own. The third one is there because the owner's resubmission comes back approved.
  const local = shown();
  expect(local[1]?.data).toHaveLength(2);
  await act(hooks.comments.refetch);
  expect(shown()).toEqual(local);
});

test('more are approved at once than the server takes in one query', async () => {
  const company = createServer();
  const sheets = replaceTimesheets(company, 600);
  await watch(sheets[0]!.id, [], { as: 'owner', company });
  const employee = { name: 'Emma' };
  const seen = sheets.map((sheet) => ({ ...sheet, updatedAt: new Date(sheet.updatedAt), employee }));
  const timesheetIds = seen.map(({ id }) => id);
  await act(() => hooks.approve({ variables: { input: { timesheetIds } }, seen }));
  // Counts in the server's database, not on the screen, so all 600 must really have been approved.
  expect(company.db.Timesheet.list({ state: 'APPROVED' })).toHaveLength(600);
});
