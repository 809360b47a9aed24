// With it the lists follow their records, as in the application.
import '#/navigation/stacks/allRoutes';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { buildFilterDescription } from '#/features/timesheets/filter/buildFilterDescription';
import { Nork__TimesheetsScreen } from '#/features/timesheets/list/Nork__TimesheetsScreen';
import { DaysDuration } from '#/form/time/DaysDuration';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { replaceTimesheets } from '#/testing/replaceTimesheets';
import type { PersonName } from '#server/sample/people';
import { createServer } from '#server/start';

const approveAll = 'Approve all pending timesheets';
/**
 * Lets a query also match elements hidden from accessibility, for checks that must not depend on
 * which tab is in front.
 */
const hidden = { includeHiddenElements: true };

// Answers each alert at once with its first button, so a press that asks for confirmation goes
// straight on. The clearing matters because spying again on the same method gives the existing
// spy, with the calls of earlier tests.
beforeEach(() => {
  jest
    .spyOn(alert, 'show')
    .mockClear()
    .mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
});

/** Each timesheet is known by its total: "0h 1m" is the newest. */
async function open(as: PersonName, count: number) {
  const company = createServer();
  const sheets = replaceTimesheets(company, count, (index) => ({ totalDuration: index + 1 }));
  // Marks the swipe hint as seen, so that the first pending row does not open with its swipe
  // buttons showing.
  const before = [AppAction.Walkthrough.MarkTimesheetItemSwipeButtonViewed()];
  await mount(<Nork__TimesheetsScreen />, { as, company, before });
  const states = () => sheets.map(({ id }) => company.db.Timesheet.get(id)?.state);
  return { company, sheets, states };
}

/**
 * The first row is the newest timesheet. Its menu entry is awaited because it appears only after
 * the press.
 */
async function pressOfFirstRow(text: string) {
  fireEvent.press(screen.getAllByLabelText('Actions')[0]!);
  await screen.findByText(text);
  await press(text);
}

// Twelve are waiting, but the prompt counts ten: only loaded rows are sent, so the last two stay
// SUBMITTED. The server approves the ten before the answer is lost, and the repeated request must
// still end in success.
test('approve all takes the loaded rows that it counted, also after a lost answer, and the rest then show', async () => {
  const { company, states } = await open('owner', 12);
  await screen.findByText(approveAll);
  company.faults.add({ operation: 'ApproveTimesheetsMutation', kind: 'cut' });
  await press(approveAll);
  expect(alert.show).toHaveBeenCalledWith('', 'Approve 10 pending timesheets above?', expect.anything());
  await screen.findByText('Timesheets approved');
  expect(states()).toEqual([...Array(10).fill('APPROVED'), 'SUBMITTED', 'SUBMITTED']);
  await screen.findAllByText('Approved');

  await press('Pending');
  // The eleventh has to be fetched after the approval; merely dropping the ten approved rows would
  // leave the tab empty.
  await screen.findByText('0h 11m', hidden);
  expect(screen.queryByText('There are no timesheets to show', hidden)).toBeNull();
});

test('when no answer comes at all, the list shows what was approved all the same', async () => {
  const { company, states } = await open('owner', 2);
  await screen.findByText(approveAll);
  // Three lost answers in a row leave no attempt that succeeds, so the user sees an error although
  // the server has approved both. The list must then follow the server and not the failed request.
  company.faults.add({ operation: 'ApproveTimesheetsMutation', kind: 'cut', times: 3 });
  await press(approveAll);
  await screen.findByText(/Check your internet connection/);
  await screen.findByText('There are no timesheets to show');
  expect(states()).toEqual(['APPROVED', 'APPROVED']);
});

test('what a colleague has handed in meanwhile still waits after approve all', async () => {
  const { company, sheets, states } = await open('owner', 2);
  await screen.findByText(approveAll);
  // Leaves out the id, so that `add` creates another timesheet and not a second record under the
  // same id.
  const { id: _, ...sheet } = sheets[0]!;
  company.db.Timesheet.add({ ...sheet, totalDuration: 59 });
  await press(approveAll);
  await waitFor(() => expect(states()).toEqual(['APPROVED', 'APPROVED']));
  await press('Pending');
  await screen.findAllByText('0h 59m', hidden);
  expect(screen.queryByText('There are no timesheets to show', hidden)).toBeNull();
});

test.each([
  ['while one of the rows is not as it was counted', false],
  ['that a colleague changes before a lost request is repeated', true],
])('approve all approves nothing %s', async (_, isLost) => {
  const { company, sheets, states } = await open('owner', 2);
  await screen.findByText(approveAll);
  const change = () => company.db.Timesheet.update(sheets[0]!, { totalDuration: 59 });
  // `drop` loses the request itself, unlike `cut`, so the server has done nothing yet when the
  // colleague's change arrives. In the other case the change comes before the first request.
  if (isLost) company.faults.add({ operation: 'ApproveTimesheetsMutation', kind: 'drop' });
  else change();
  await press(approveAll);
  // A used fault leaves the list, so an empty list marks the gap between the lost request and its
  // repetition. Without a fault it is empty from the start.
  await waitFor(() => expect(company.faults.list()).toEqual([]));
  if (isLost) change();
  await screen.findByText(/changed in the meantime/);
  await screen.findAllByText('0h 59m');
  // One changed row holds back the whole batch: the untouched second timesheet stays SUBMITTED
  // too. The next press succeeds because the list now shows the new 59 minutes.
  expect(states()).toEqual(['SUBMITTED', 'SUBMITTED']);
  await press(approveAll);
  await screen.findByText('Timesheets approved');
  expect(states()).toEqual(['APPROVED', 'APPROVED']);
});

test('a refusal leaves the row, and a change renders no other row', async () => {
  const { company, states } = await open('payroll', 4);
  // The same timesheet is rendered in two tabs, so its total is found twice. After the refusal
  // both must still be there.
  await waitFor(() => expect(screen.getAllByText('0h 1m', hidden)).toHaveLength(2));
  company.faults.add({ operation: 'RejectTimesheetMutation', kind: 'refuse', type: 'record_not_found' });
  await pressOfFirstRow('Reject');
  await screen.findByText(/not authorized/);
  expect(screen.getAllByText('0h 1m', hidden)).toHaveLength(2);

  // The spy starts after the refusal, so it counts only what the successful rejection renders.
  const rendered = jest.spyOn(DaysDuration, 'totalDurationShortText');
  await pressOfFirstRow('Reject');
  await screen.findByText('Timesheet rejected');
  await waitFor(() => expect(screen.getAllByText('0h 1m', hidden)).toHaveLength(1));
  expect(states()[0]).toBe('REJECTED');
  // The third argument is the number of minutes. One call with 1 means that the rejected row was
  // rendered once, in the tab that keeps it, and the rows with 2, 3 and 4 not at all.
  expect(rendered.mock.calls.map(([, , minutes]) => minutes)).toEqual([1]);
  rendered.mockRestore();
});

test.each([
  ['manager', 'sees them, and may do nothing', true],
  ['kioskManager', 'of another schedule sees none, and can add none', false],
] as const)('the %s %s', async (as, _, sees) => {
  await open(as, 2);
  await screen.findByText(sees ? '0h 1m' : 'There are no timesheets to show');
  // Checked only after the list has its text, since a missing button proves nothing while data is
  // still loading.
  for (const text of [approveAll, 'Add new timesheet']) {
    expect(screen.queryByText(text, hidden)).toBeNull();
  }
  expect(screen.queryByLabelText(/^(Actions|More options)$/)).toBeNull();
});

test('a stored filter narrows its tab to whole days', async () => {
  await open('owner', 6);
  await screen.findByText('0h 1m');
  // Both bounds lie on 7 March, and the end is its last millisecond, so the whole day counts. Of
  // the six timesheets the third and the fourth fall on it.
  const days = { fromTime: '2024-03-07T00:00:00.000Z', toTime: '2024-03-07T23:59:59.999Z' };
  // The dispatch comes from outside the screen, so `act` is needed to have the resulting renders
  // done before the checks.
  act(() =>
    AppStoreSetup.store.dispatch(
      AppAction.Timesheets.SetPendingFilter({ timesheetStates: ['SUBMITTED'], ...days }),
    ),
  );
  await screen.findByText('Pending timesheets from Thu, 07 Mar 2024 to Thu, 07 Mar 2024');
  await screen.findByText('0h 3m');
  expect(screen.getAllByText(/^0h/).map(({ props }) => props.children)).toEqual(['0h 3m', '0h 4m']);
});

// An empty list of states means all of them. The reference types appear as the origin of the
// entry: `TIME_CARD` as shift work, `NONE` as manual.
test.each<[Parameters<typeof buildFilterDescription>[0], string]>([
  [{ timesheetStates: [] }, 'All timesheets'],
  [
    { timesheetStates: ['APPROVED', 'REJECTED'], referenceObjectTypes: ['TIME_CARD', 'NONE'] },
    'Approved and rejected timesheets logged from shift work and manually',
  ],
  [
    { employee: { id: 'a', name: 'Ann' }, schedules: [{ id: 'b', name: 'Bar' }] },
    'All timesheets of Ann of Bar',
  ],
])('the filter %j in words', (filter, text) => {
  expect(buildFilterDescription(filter)).toBe(text);
});
