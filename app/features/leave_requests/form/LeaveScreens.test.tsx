/*
 * Runs the screens that create, edit and resubmit a leave request against a sample server, and
 * checks what ends up in its database. `prepare` gives a test a server without leave requests, and
 * `add` stores one built on a sample draft; the test then acts through the screen and compares
 * `stored()`. Faults and direct changes to the database play lost answers and edits made
 * elsewhere. The cases for a new request's usual hours call `LeaveInputs.forNew` directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { format } from 'date-fns';
import { LeaveInputs } from '#/features/leave_requests/form/LeaveInputs';
import { Nork__EditLeaveScreen } from '#/features/leave_requests/form/Nork__EditLeaveScreen';
import { Nork__NewLeaveScreen } from '#/features/leave_requests/form/Nork__NewLeaveScreen';
import { Nork__ResubmitLeaveScreen } from '#/features/leave_requests/form/Nork__ResubmitLeaveScreen';
import { LeaveRequestQuery } from '#/features/leave_requests/LeaveRequestOperations.generated';
import { MyLeaveRequestsNorkQuery } from '#/features/leave_requests/LeaveRequestsListQuery';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { pick } from '#/testing/pick';
import { press } from '#/testing/press';
import { turnWheel } from '#/testing/turnWheel';
import type { LeaveRequest } from '#server/rules/leave';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

function prepare() {
  const company = createServer();
  const workspace = sampleWorkspace(company.db, 'restaurants');
  const { db } = company.in(workspace.id);
  const idOf = (who: PersonName) => person(db, who).id;
  // A sample draft supplies the fields that the tests don't set, without its id. It must be found
  // before the loop below empties the table, which in turn lets the tests compare the whole list.
  const { id: _, ...model } = db.LeaveRequest.find({ employeeId: idOf('employee'), state: 'DRAFT' })!;
  for (const leave of db.LeaveRequest.list()) db.LeaveRequest.remove(leave);
  /** From Friday to Monday in Berlin, whose clocks go forward on that Sunday. The weekend has no entries. */
  const add = (fields: Partial<LeaveRequest> = {}) =>
    db.LeaveRequest.add({
      ...model,
      timezone: 'Europe/Berlin',
      from: '2031-03-28T08:00:00.000Z',
      to: '2031-03-31T15:00:00.000Z',
      days: [
        { date: '2031-03-27T23:00:00.000Z', minutes: 200 },
        { date: '2031-03-30T22:00:00.000Z', minutes: 400 },
      ],
      reason: 'Moving',
      ...fields,
    });
  const stored = () => db.LeaveRequest.list();
  return { company, workspace, db, idOf, add, stored };
}

async function openEdit({ company }: ReturnType<typeof prepare>, { id }: LeaveRequest) {
  await mount(<Nork__EditLeaveScreen />, { as: 'employee', company, params: { id } });
  await screen.findByText('Total');
}

// The usual hours in minutes: a day shift, one that ends at midnight and is cut to 23:59, and one
// that runs past midnight and gives way to nine o'clock plus 450 minutes.
test.each([
  [540, 1020, '09:00', '17:00'],
  [960, 1440, '16:00', '23:59'],
  [1320, 1800, '09:00', '16:30'],
])('a new request with the usual hours %i to %i is the phone’s today', (start, end, from, to) => {
  const settings = { typicalWorkDuration: 450, shiftStartTimeOffset: start, shiftEndTimeOffset: end };
  const nobody = { employee: undefined, notifyManager: undefined };
  // Sydney's clocks go forward on this very day, hence +11:00 from nine o'clock on. The late hour
  // shows that the workspace's zone doesn't shift the phone's date.
  const input = LeaveInputs.forNew(
    new Date(2031, 9, 5, 23, 30),
    { timezone: 'Australia/Sydney', settings },
    nobody,
  );
  expect([input.from, input.to_].map((date) => format(date, 'dd HH:mm xxx'))).toEqual([
    `05 ${from} +11:00`,
    `05 ${to} +11:00`,
  ]);
  expect(input.days).toMatchObject([{ minutes: 450 }]);
});

// The night runs from 22:03 to the second 02:30 in Berlin: 117 minutes before midnight and 210
// after it, because the hour from two to three comes twice. Taking the end for the first 02:30
// would store it an hour too early.
test.each<[string, Partial<LeaveRequest>]>([
  ['whole days over a clock change', {}],
  [
    'a night that ends in the hour that comes twice',
    {
      allDay: false,
      from: '2031-10-25T20:03:00.000Z',
      to: '2031-10-26T01:30:00.000Z',
      days: [
        { date: '2031-10-24T22:00:00.000Z', minutes: 117 },
        { date: '2031-10-25T22:00:00.000Z', minutes: 210 },
      ],
    },
  ],
])('opening and saving changes nothing: %s', async (_, fields) => {
  const prepared = prepare();
  const leave = prepared.add(fields);
  const before = structuredClone({ ...leave });
  await openEdit(prepared, leave);
  await press('Save');
  await screen.findByText('Leave request updated');
  expect(prepared.stored()).toEqual([{ ...before, updatedAt: expect.anything() }]);
});

test('stored hours stay when the period grows, and an emptied reason is cleared', async () => {
  const prepared = prepare();
  await openEdit(prepared, prepared.add());
  await press('To');
  turnWheel('2031-04-01 17:00');
  // The stored 200 and 400 minutes, two weekend days at zero and the usual 480 for the new Tuesday
  // make 1080 minutes, or 18 hours, over five days.
  await screen.findByText('5d (18h 0m)');
  fireEvent.changeText(screen.getByPlaceholderText('Reason'), '  ');
  await press('Save');
  await screen.findByText('Leave request updated');
  // The weekend's empty days aren't sent. The new day carries the start time, nine in Berlin or
  // 07:00 UTC, where the stored entries stand at midnight.
  expect(prepared.stored()).toMatchObject([
    {
      to: '2031-04-01T15:00:00.000Z',
      reason: null,
      days: [{ minutes: 200 }, { minutes: 400 }, { date: '2031-04-01T07:00:00.000Z', minutes: 480 }],
    },
  ]);
});

test('a newer record shows in all that was not touched, and only what was is sent', async () => {
  const prepared = prepare();
  const leave = prepared.add();
  await openEdit(prepared, leave);
  const changeElsewhere = (fields: Partial<LeaveRequest>) =>
    act(async () => {
      prepared.db.LeaveRequest.update(leave, fields);
      const variables = { id: leave.id };
      await GraphqlClientSetup.client.query({
        query: LeaveRequestQuery,
        variables,
        fetchPolicy: 'network-only',
      });
    });
  await changeElsewhere({ reason: 'Wedding' });
  fireEvent.changeText(await screen.findByDisplayValue('Wedding'), 'Mine');
  await changeElsewhere({ reason: 'Exam', days: leave.days.slice(1) });
  // The days weren't touched, so the form follows the newer record: the remaining 400 minutes,
  // over a period still four days long. The reason was touched, so 'Mine' has to outlast 'Exam'.
  await screen.findByText('4d (6h 40m)');
  const longer = {
    to: '2031-04-01T15:00:00.000Z',
    days: [...leave.days, { date: '2031-03-31T22:00:00.000Z', minutes: 60 }],
  };
  // The test doesn't fetch this change, so the form still has the shorter period when Save is
  // pressed; sending the untouched fields as they show would undo it.
  prepared.db.LeaveRequest.update(leave, longer);
  await press('Save');
  await screen.findByText('Leave request updated');
  expect(prepared.stored()).toMatchObject([{ reason: 'Mine', ...longer }]);
});

let pending: string[] | undefined;

/**
 * Keeps the pending list's query mounted while the resubmit screen is in use, and hands its ids to
 * the test through `pending`, which is undefined while the list loads.
 */
function OverPendingList({ employeeId }: { employeeId: string }) {
  const { items, loading } = MyLeaveRequestsNorkQuery.use({
    filter: { leaveStates: ['SUBMITTED'], employeeIds: [employeeId] },
  });
  pending = loading ? undefined : items.map((leave) => leave.id);
  return <Nork__ResubmitLeaveScreen />;
}

test('a resubmitted request comes first in the pending list, though its answer was lost and the list is loaded again', async () => {
  const { company, add, idOf } = prepare();
  const { id } = add({ state: 'REJECTED' });
  const { id: other } = add({ state: 'SUBMITTED' });
  await mount(<OverPendingList employeeId={idOf('employee')} />, { as: 'employee', company, params: { id } });
  await screen.findByText('Total');
  await waitFor(() => expect(pending).toEqual([other]));
  fireEvent.changeText(screen.getByPlaceholderText('Reason'), 'Moving house');
  // The answer to the first Submit is lost, so the same request is submitted twice; the list must
  // still hold it once, ahead of the other.
  company.faults.add({ operation: 'ResubmitLeaveMutation', kind: 'cut' });
  await press('Submit');
  await screen.findByText(/Something went wrong/);
  await screen.findByText('Submit');
  await press('Submit');
  await screen.findByText('Leave request submitted');
  await waitFor(() => expect(pending).toEqual([id, other]));
  // Loading the list again shows that the order it had after the mutation is also the server's.
  await act(() => GraphqlClientSetup.client.refetchQueries({ include: ['MyLeaveRequestsQuery'] }));
  expect(pending).toEqual([id, other]);
});

test('a new request needs an approver; a refused draft keeps the form, and Submit then submits, once', async () => {
  const { company, db, stored } = prepare();
  // Presses the third button of an alert if there is one. The first alert below has two, so
  // nothing is pressed and the form stays; the offer of a draft has a third, which tries to save
  // it.
  const ask = jest
    .spyOn(alert, 'show')
    .mockImplementation((_title, _text, buttons) => buttons[2]?.onPress?.());
  await mount(<Nork__NewLeaveScreen />, { as: 'employee', company, name: 'NEW_LEAVE_SCREEN' });
  await screen.findByText('Vacation • Paid');
  fireEvent.changeText(screen.getByPlaceholderText('Reason'), 'Dentist');
  act(() => navigate.replace('MY_LEAVES_SCREEN'));
  expect(ask).toHaveBeenCalledWith('', 'What you have entered will be lost.', [
    expect.anything(),
    expect.anything(),
  ]);
  await press('Submit');
  await screen.findByText('Please select a manager');

  const user = (who: PersonName) => ({ __typename: 'User', id: person(db, who).id, name: who });
  await pick('Notify Manager', user('contractor'));
  fireEvent.changeText(screen.getByPlaceholderText('Reason'), ' Dentist ');
  act(() => navigate.replace('MY_LEAVES_SCREEN'));
  expect(ask).toHaveBeenCalledWith('', 'Save this leave request as draft?', expect.anything());
  await screen.findByText(/can’t approve leave/);

  await pick('Notify Manager', user('manager'));
  company.faults.add({ operation: 'SubmitLeaveMutation', kind: 'cut' });
  await press('Submit');
  await screen.findByText(/Check your internet connection/);
  // One request is stored although its answer was lost, so the second Submit must not add another.
  expect(stored()).toHaveLength(1);
  await press('Submit');
  await screen.findByText('Leave request submitted');
  expect(stored()).toMatchObject([{ state: 'SUBMITTED', reason: 'Dentist', paid: true }]);
  expect(navigate.ref.getCurrentRoute()).toMatchObject({ params: { id: stored()[0]!.id } });
});

test.each([Nork__NewLeaveScreen, Nork__EditLeaveScreen])(
  '%p says that leave is switched off',
  async (Screen) => {
    const { company, workspace, add } = prepare();
    company.db.Workspace.update(workspace, {
      settings: { ...workspace.settings, disabledFeatures: ['PAID_TIME_OFF'] },
    });
    await mount(<Screen />, { as: 'employee', company, params: { id: add().id } });
    await screen.findByText(/currently disabled/);
    // Without 'Total' the form itself isn't on the screen, just the notice.
    expect(screen.queryByText('Total')).toBeNull();
  },
);
