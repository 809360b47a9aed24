/*
 * Tests the list of one's own leave with a single request in a chosen state. The first test
 * compares the actions that the row offers by person and state; the second follows a draft through
 * submitting and withdrawing, and checks both tabs.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Nork__MyLeavesScreen } from '#/features/leave_requests/my_list/Nork__MyLeavesScreen';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { LeaveRequest } from '#server/rules/leave';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

/**
 * Anchored at both ends, so that a label such as "Submitted" isn't taken for a button. Approve and
 * Reject are included so that they would show up if the row wrongly offered them.
 */
const buttons = /^(Delete|Edit|Submit|Withdraw|Resubmit|Cancel|Approve|Reject)$/;
const hidden = { includeHiddenElements: true };

/** The All tab of somebody who has one request, to the manager. */
async function open(as: PersonName, state: LeaveRequest['state']) {
  const company = createServer();
  const { db } = company;
  const { id } = person(db, as);
  const leave = db.LeaveRequest.find({ state: 'DRAFT' })!;
  // The other requests go, so that the screen has one row and "Actions" can match only one button.
  for (const other of db.LeaveRequest.list()) if (other.id !== leave.id) db.LeaveRequest.remove(other);
  db.LeaveRequest.update(leave, { state, employeeId: id, requesterId: id });
  await mount(<Nork__MyLeavesScreen />, { as, company, params: { tabIndex: 1 } });
  // Waits for the category line of the row. Without this, a missing Actions button could just mean
  // that the list hasn't loaded.
  await screen.findByText(/ • (Paid|Unpaid)$/);
}

test.each([
  ['employee', 'DRAFT', 'Delete Edit Submit'],
  ['employee', 'APPROVED', 'Cancel'],
  ['employee', 'REJECTED', 'Delete Resubmit'],
  ['employee', 'CANCELED', 'Delete'],
  ['employee', 'PROCESSED', ''],
  ['owner', 'APPROVED', 'Edit Cancel'],
] as const)('the %s, with one that is %s, gets "%s"', async (as, state, expected) => {
  await open(as, state);
  // Queried without throwing, because a processed request has no actions and therefore no button
  // to open them.
  const opener = screen.queryByLabelText('Actions');
  expect(!!opener).toBe(!!expected);
  if (opener) fireEvent.press(opener);
  const shown = () => screen.queryAllByText(buttons, hidden).map(({ props }) => props.children);
  // Joined in the order of the screen, so the order of the buttons is tested too. With no buttons
  // the result is an empty string, as expected for a processed request.
  await waitFor(() => expect(shown().join(' ')).toBe(expected));
});

test('a submitted draft joins Pending, and leaves it again when it is withdrawn', async () => {
  await open('employee', 'DRAFT');
  async function pressOfRow(text: string) {
    fireEvent.press(screen.getByLabelText('Actions'));
    await screen.findByText(text);
    await press(text);
  }
  await pressOfRow('Submit');
  // The label is counted twice because the request is now in both tabs, one of which is hidden.
  await waitFor(() => expect(screen.getAllByText('Awaiting Approval', hidden)).toHaveLength(2));

  await press('Pending');
  await pressOfRow('Withdraw');
  await screen.findByText("You don't have any leave requests here");
  // Pending is in front and empty, so the draft's label is found in the tab behind it.
  expect(screen.getByText('Draft', hidden)).toBeOnTheScreen();
});
