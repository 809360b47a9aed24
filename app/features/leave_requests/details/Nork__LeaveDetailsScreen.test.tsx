/*
 * Tests the details screen against a sample server: which actions a person gets in which state,
 * what a failed or late approval leaves on screen, and which zone the dates are in. `open`
 * prepares one request and mounts the screen, and `textsOf` reads back what is shown. Some tests
 * go on to change the server's record after the mount.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Nork__LeaveDetailsScreen } from '#/features/leave_requests/details/Nork__LeaveDetailsScreen';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { LeaveRequest } from '#server/rules/leave';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

/** The employee's request to the manager. */
async function open(as: PersonName, fields: Partial<LeaveRequest> = {}) {
  const company = createServer();
  const { db } = company;
  // Found while it is still SUBMITTED; `fields` may then give it another state, person's dates or
  // zone.
  const leave = db.LeaveRequest.find({ employeeId: person(db, 'employee').id, state: 'SUBMITTED' })!;
  db.LeaveRequest.update(leave, fields);
  await mount(<Nork__LeaveDetailsScreen />, { as, company, params: { id: leave.id } });
  // The comments are queried once the request has arrived, so seeing this note means that both are
  // loaded. The note stays in place whatever state `fields` sets.
  await screen.findByText('Submitted the leave request');
  return company;
}

/**
 * Gives an empty list when nothing matches, where a `getAll` query would throw.
 */
const textsOf = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.children);

test.each<[PersonName, LeaveRequest['state'], string[]]>([
  ['employee', 'DRAFT', ['Submit', 'Edit', 'Delete']],
  ['employee', 'SUBMITTED', ['Withdraw']],
  ['employee', 'REJECTED', ['Resubmit', 'Delete']],
  ['manager', 'SUBMITTED', ['Approve', 'Edit', 'Reject']],
  ['owner', 'APPROVED', ['Edit', 'Cancel']],
  ['payroll', 'SUBMITTED', []],
])('the %s may, with one that is %s: %j', async (as, state, expected) => {
  await open(as, { state });
  const button = textsOf(/^(Approve|Submit|Resubmit)$/);
  // May be null, as for somebody with no actions, and then there is no menu to open.
  const more = screen.queryByLabelText('More options');
  if (more) {
    fireEvent.press(more);
    await screen.findAllByText(/. Leave Request$/);
  }
  // The button comes first, then the menu in its own order. 'Edit Leave Request' counts as 'Edit',
  // while a bare 'Leave Request' doesn't match, as the pattern wants a character and a space
  // before it.
  expect([...button, ...textsOf(/. Leave Request$/).map((title) => title.split(' ')[0])]).toEqual(expected);
});

test('a refused approval changes nothing, and the next one shows in the state and the notes', async () => {
  // Answers the confirmation at once by pressing the first button of the alert.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  const company = await open('manager');
  // The fault hits one call: the second approval below goes through.
  company.faults.add({ operation: 'ApproveLeavesMutation', kind: 'refuse', type: 'record_not_found' });
  await press('Approve');
  await screen.findByText(/not authorized/);
  // The pattern would also catch the note 'Approved the leave request', so this rules out both a
  // new state and a new note.
  expect(textsOf(/^(Pending|Approved)/)).toEqual(['Pending']);

  await screen.findByText('Approve');
  await press('Approve');
  await screen.findByText('Approved the leave request');
  expect(screen.getByText('Approved')).toBeOnTheScreen();
  // A string has to match the whole text, so the state 'Approved' isn't taken for the button.
  expect(screen.queryByText('Approve')).toBeNull();
});

test('who decides too late sees what was decided', async () => {
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  const { db } = await open('manager');
  const leave = db.LeaveRequest.find({ employeeId: person(db, 'employee').id, state: 'SUBMITTED' })!;
  // Changes the record on the server while the screen still offers to approve it.
  db.LeaveRequest.update(leave, { state: 'REJECTED' });
  await press('Approve');
  await screen.findByText('Rejected');
  expect(screen.queryByText('Approve')).toBeNull();
});

test.each([
  ['one whole day', true, '2024-03-04T15:00:00.000Z', '2024-03-05T14:00:00.000Z', [/^Tue, 05 Mar 2024$/]],
  [
    'a night',
    false,
    '2024-03-05T13:00:00.000Z',
    '2024-03-05T21:00:00.000Z',
    [/^05 March, 2024$/, /^06 March, 2024 • 06:00/],
  ],
])('%s is shown on the clock of its own zone', async (_, allDay, from, to, dates) => {
  // With no single days, the dates in the rows of the period are the ones left to match below.
  await open('employee', { allDay, from, to, timezone: 'Asia/Tokyo', days: [] });
  // The whole day has one row with a year. The night has two, the date and the end, because its
  // start shows the time alone.
  expect(textsOf(/ 2024/)).toEqual(dates.map((date) => expect.stringMatching(date)));
  // The employee reads this for the state that the manager sees as 'Pending'.
  expect(screen.getByText('Awaiting Approval')).toBeOnTheScreen();
});
