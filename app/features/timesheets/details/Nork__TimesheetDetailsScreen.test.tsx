/*
 * Mounts the details screen against a test server with a single timesheet and checks what each
 * person may do with it. `open` prepares the server, the record and the screen, and returns a way
 * to read the stored record, so a test can compare what is shown with what is kept. Confirmation
 * questions go through a spy on `alert.show`, which either agrees at once or leaves the question
 * open until the test presses its button.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Nork__TimesheetDetailsScreen } from '#/features/timesheets/details/Nork__TimesheetDetailsScreen';
import { UpdateTimesheetMutation } from '#/features/timesheets/TimesheetOperations.generated';
import { alert } from '#/platform/alert';
import { colleague } from '#/testing/colleague';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { replaceTimesheets } from '#/testing/replaceTimesheets';
import type { Timesheet } from '#server/rules/timesheets';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

type Source = 'TimeCard' | 'LeaveRequest' | undefined;

async function open(as: PersonName, state: Timesheet['state'], source?: Source) {
  const company = createServer();
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const employeeId = person(db, 'employee').id;
  const references = {
    TimeCard: db.TimeCard.find({ state: 'FINISHED' }),
    LeaveRequest: db.LeaveRequest.find({ employeeId, state: 'SUBMITTED' }),
  };
  // No source means null, a timesheet that refers to nothing. A missing sample record for a named
  // source fails here, before the screen mounts.
  const referenceObjectId = source ? references[source]!.id : null;
  const { id } = replaceTimesheets(company, 1, () => ({ state, referenceObjectId }))[0]!;
  await mount(<Nork__TimesheetDetailsScreen />, { as, company, params: { id } });
  return { company, stored: () => db.Timesheet.get(id) };
}

/**
 * Someone without menu actions may have no such button, so its absence is not a failure here; the
 * comparison of `offered` decides.
 */
async function openMenu() {
  const button = screen.queryByLabelText('More options');
  if (!button) return;
  await act(async () => {
    fireEvent.press(button);
    // Gives the menu one frame to open, inside act, before its items are read.
    await new Promise(requestAnimationFrame);
  });
}

/**
 * Gathers the buttons and menu items into one sorted string, so their order on the screen does not
 * matter: "Approve", "Reject Timesheet" and "Delete Timesheet" become "Approve Delete Reject".
 */
const offered = () =>
  screen
    .queryAllByText(/^(Submit|Approve|Resubmit|\w+ Timesheet)$/, { includeHiddenElements: true })
    .map(({ props }) => String(props.children).replace(' Timesheet', ''))
    .sort()
    .join(' ');

test.each<[PersonName, Timesheet['state'], Source, string]>([
  ['employee', 'DRAFT', undefined, 'Delete Edit Submit'],
  ['employee', 'SUBMITTED', undefined, 'Withdraw'],
  ['employee', 'SUBMITTED', 'LeaveRequest', ''],
  ['employee', 'REJECTED', undefined, 'Delete Resubmit'],
  ['owner', 'SUBMITTED', 'TimeCard', 'Approve Delete Edit Reject Round'],
  ['owner', 'PROCESSED', undefined, ''],
  ['payroll', 'SUBMITTED', undefined, 'Approve Delete Edit Reject'],
  ['owner', 'SUBMITTED', 'LeaveRequest', 'Approve Delete Reject'],
  ['manager', 'SUBMITTED', 'TimeCard', ''],
])('%s, %s, from %s: "%s"', async (as, state, source, actions) => {
  await open(as, state, source);
  await screen.findByText('Status');
  await openMenu();
  expect(offered()).toBe(actions);
});

test('the manager of another schedule sees nothing of it', async () => {
  await open('kioskManager', 'SUBMITTED');
  await screen.findByText(/not authorized/);
});

test('a refusal changes nothing; a rejection shows in the status, the notes and the buttons', async () => {
  // Agrees to each question at once by pressing the first of the buttons passed to the alert.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  const { company, stored } = await open('payroll', 'SUBMITTED');
  await screen.findByText('Pending');
  // The server refuses the approval, so the status must still read Pending afterwards.
  company.faults.add({ operation: 'ApproveTimesheetsMutation', kind: 'refuse', type: 'record_not_found' });
  await press('Approve');
  await screen.findByText(/not authorized/);
  expect(screen.getByText('Pending')).toBeOnTheScreen();

  await openMenu();
  await press('Reject Timesheet');
  await screen.findByText('Timesheet rejected');
  await screen.findByText(/Rejected the timesheet/);
  expect(screen.getByText('Rejected')).toBeOnTheScreen();
  expect(screen.getByText('Resubmit')).toBeOnTheScreen();
  expect(stored()?.state).toBe('REJECTED');
});

test('hours that a colleague corrects are only approved once they have been seen', async () => {
  // The spy may carry calls from an earlier test. Clearing them makes calls[0] this test's
  // question, and the empty implementation leaves it unanswered.
  const question = jest
    .spyOn(alert, 'show')
    .mockClear()
    .mockImplementation(() => {});
  const { company, stored } = await open('owner', 'SUBMITTED');
  await screen.findByText('Approve');
  await press('Approve');
  const { id: timesheetId, to } = stored()!;
  // Seven minutes on top of the hour that is on the screen, hence the "1 hour 7 minutes" below.
  const later = new Date(Date.parse(to) + 7 * 60_000).toISOString();
  await colleague(company, 'payroll')(UpdateTimesheetMutation, { timesheetId, to: later });
  // Agrees to the question that was asked before the colleague's change: third argument, first
  // button. The approval then rests on hours the owner has not seen and must not go through.
  await act(async () => question.mock.calls[0]![2][0]!.onPress?.());
  await screen.findByText(/changed in the meantime/);
  await screen.findByText(/1 hour 7 minutes/);
  await screen.findByText(/Updated the timesheet/);
  expect(stored()?.state).toBe('SUBMITTED');

  // The new hours are on the screen by now, so the same approval, agreed to at once, succeeds.
  question.mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  await press('Approve');
  await screen.findByText('Timesheet approved');
  expect(stored()?.state).toBe('APPROVED');
});
