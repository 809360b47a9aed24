/*
 * Tests the team's leave list against an in-memory server with a known set of pending requests.
 * Each test mounts the screen as the manager, acts on it, then compares the totals on screen with
 * the states in the server's database. Between them they cover approving all, a stale row, the
 * date filter and approval from a notification.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NEVER } from 'rxjs';
import { AppAction } from '#/core/store/AppAction';
import { Nork__LeavesScreen } from '#/features/leave_requests/list/Nork__LeavesScreen';
import { Nork__Notifications } from '#/features/messaging/notifications/Nork__Notifications';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { inboxOf, notify } from '#server/rules/messages';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

const approveAll = 'Approve all pending leaves';
const hidden = { includeHiddenElements: true };

beforeEach(() => {
  // Answers each alert at once by pressing its first button, so the tests never wait for a
  // confirmation.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
});
afterEach(jest.restoreAllMocks);

/** These many requests wait for the manager, on one day each from 4 March. Each is known by its total: "0h 1m" is the newest. */
function companyWith(count: number) {
  const company = createServer();
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  // An existing request to the manager serves as the template. It is read before the loop below
  // empties the table, and its fields are then copied into each new request.
  const model = db.LeaveRequest.find({ approverId: person(db, 'manager').id, state: 'SUBMITTED' })!;
  for (const leave of db.LeaveRequest.list()) db.LeaveRequest.remove(leave);
  const leaves = Array.from({ length: count }, (_, index) => {
    // Hours past 23 roll over into the next day. For index 0, at(26) is 5 March 02:00 UTC, which
    // is 18:00 on 4 March in Los Angeles.
    const at = (hour: number) => new Date(Date.UTC(2024, 2, 4 + index, hour)).toISOString();
    // A higher index was submitted earlier: index 0 on 20 February, index 1 on the 19th. This
    // makes "0h 1m" the newest.
    const submittedAt = new Date(Date.UTC(2024, 1, 20 - index)).toISOString();
    return db.LeaveRequest.add({
      ...model,
      id: undefined,
      // The evening of a day in Los Angeles is the next day in UTC.
      timezone: 'America/Los_Angeles',
      from: at(26),
      to: at(27),
      days: [{ date: at(26), minutes: index + 1 }],
      createdAt: submittedAt,
      submittedAt,
    });
  });
  // states() reads the database again at each call and keeps the order of leaves, whatever order
  // the screen shows.
  return { company, leaves, states: () => leaves.map(({ id }) => db.LeaveRequest.get(id)?.state) };
}

/** The totals in the tab that is in front. */
const totals = () => screen.queryAllByText(/^0h /).map(({ props }) => props.children[0]);

test('approve all takes the loaded rows that it counted; a refusal changes nothing; the rest then show', async () => {
  const { company, states } = companyWith(12);
  await mount(<Nork__LeavesScreen />, { as: 'manager', company });
  await screen.findByText(approveAll);
  company.faults.add({ operation: 'ApproveLeavesMutation', kind: 'refuse', message: 'Not now' });
  await press(approveAll);
  await screen.findByText('Not now');
  // Only ten of the twelve requests are loaded, and the refusal leaves all ten in place.
  expect(totals()).toHaveLength(10);

  await screen.findByText(approveAll);
  await press(approveAll);
  expect(alert.show).toHaveBeenLastCalledWith(
    '',
    'Approve 10 pending leave requests above?',
    expect.anything(),
  );
  await screen.findByText('Leave requests approved');
  // The ten newest were loaded and approved. The last two were never on screen, so they still
  // wait.
  expect(states()).toEqual([...Array(10).fill('APPROVED'), 'SUBMITTED', 'SUBMITTED']);
  await screen.findAllByText('Approved');

  // Approving moved the screen to the All tab, so the test goes back to Pending to see the rest.
  fireEvent.press(screen.getAllByText('Pending')[0]!);
  await waitFor(() => expect(totals()).toEqual(['0h 11m', '0h 12m']));
});

test('one that was withdrawn meanwhile refuses them all, leaves the list, and holds up the others only once', async () => {
  const { company, leaves, states } = companyWith(3);
  await mount(<Nork__LeavesScreen />, { as: 'manager', company });
  await screen.findByText(approveAll);
  // Changed directly in the database, so the open list still shows this request as pending and
  // sends its id with the others.
  company.db.LeaveRequest.update(leaves[1]!.id, { state: 'DRAFT' });
  await press(approveAll);
  // The first press approves nothing, but it takes the withdrawn "0h 2m" out of the list. The
  // second press then sends just the two that can be approved.
  await waitFor(() => expect(totals()).toEqual(['0h 1m', '0h 3m']));
  await press(approveAll);
  await waitFor(() => expect(states()).toEqual(['APPROVED', 'DRAFT', 'APPROVED']));
});

test('a filter holds whole days on the request’s own clock, and what is rejected leaves it', async () => {
  const { company, states } = companyWith(4);
  const filter = AppAction.Leaves.SetPendingFilter({
    leaveStates: ['SUBMITTED'],
    fromTime: '2024-03-05T00:00:00.000Z',
    toTime: '2024-03-06T23:59:59.999Z',
  });
  await mount(<Nork__LeavesScreen />, { as: 'manager', company, before: [filter] });
  await screen.findByText('Pending leave requests from Tue, 05 Mar 2024 to Wed, 06 Mar 2024');
  // In UTC the four requests start on 5, 6, 7 and 8 March at 02:00, but on their own clock on 4,
  // 5, 6 and 7 March. The filter for 5 and 6 March has to pick the second and third; a comparison
  // in UTC would pick the first and second.
  await waitFor(() => expect(totals()).toEqual(['0h 2m', '0h 3m']));

  // The first Actions button belongs to the top row, "0h 2m", which is the second request in
  // states().
  fireEvent.press(screen.getAllByLabelText('Actions')[0]!);
  await screen.findByText('Reject');
  await press('Reject');
  await waitFor(() => expect(totals()).toEqual(['0h 3m']));
  expect(states()).toEqual(['SUBMITTED', 'REJECTED', 'SUBMITTED', 'SUBMITTED']);
  // The row has left the tab in front, so its label is found only when hidden elements are
  // included.
  expect(screen.getByText('Rejected', hidden)).toBeOnTheScreen();
});

test('what is approved with the button of a notification leaves the list that is open', async () => {
  // NEVER emits nothing and doesn't complete, so no event arrives over the websocket. The list has
  // to change through the approval itself.
  jest.spyOn(GraphqlClientSetup.websocketLink, 'request').mockReturnValue(NEVER);
  const { company, leaves } = companyWith(2);
  const context = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const { id } = person(company.db, 'manager');
  notify(context, [id], {
    title: 'Emma asks for leave',
    text: '',
    blocks: [{ type: 'button', text: 'Grant', action_id: 'approve_leave', value: leaves[0]!.id }],
  });
  // The list and the notifications are mounted side by side in one app, so that a press in one can
  // be seen in the other.
  await mount(
    <>
      <Nork__LeavesScreen />
      <Nork__Notifications inboxChannelId={inboxOf(context, id).id} />
    </>,
    { as: 'manager', company },
  );
  await waitFor(() => expect(totals()).toEqual(['0h 1m', '0h 2m']));
  await screen.findByText('Grant');
  await press('Grant');
  await waitFor(() => expect(totals()).toEqual(['0h 2m']));
  await screen.findByText('Approved', hidden);
});
