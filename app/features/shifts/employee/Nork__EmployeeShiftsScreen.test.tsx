/*
 * Tests the screen with one employee's shifts against a sample server, seen by a manager and by a
 * colleague. A shared helper prepares the data and mounts the screen, and another works the filter
 * sheet.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Nork__EmployeeShiftsScreen } from '#/features/shifts/employee/Nork__EmployeeShiftsScreen';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

/** Opens Emma's week of 5 March 2025 as the scheduler does: three days of leave, a shift, and one a week before. */
async function open(as: PersonName) {
  const company = createServer();
  const { db } = company;
  const { id, name } = person(db, 'employee');
  // The id is left out so that the copies added below do not reuse that of the original shift.
  const { id: _, ...model } = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  // March 7 lies in the same week as the requested March 5, February 28 a week earlier. Both
  // copies are ABSENT, so only the week keeps the earlier one out.
  for (const day of ['2025-02-28', '2025-03-07'])
    db.Shift.add({
      ...model,
      state: 'ABSENT',
      startTime: `${day}T15:00:00.000Z`,
      endTime: `${day}T19:00:00.000Z`,
    });
  const days = { from: '2025-03-03T15:00:00.000Z', to: '2025-03-05T19:00:00.000Z' };
  db.LeaveRequest.update(db.LeaveRequest.find({ employeeId: id })!, { state: 'APPROVED', ...days });

  const params = {
    employee: { __typename: 'User', id, name, dataState: 'COMPLETE' },
    date: '2025-03-05T12:00:00.000Z',
    schedule: { __typename: 'Schedule', id: model.scheduleId, name: 'Harbour Street' },
  };
  // The data must be in place before mounting, as the screen loads it from this server. The two
  // waits that follow make sure the list has arrived.
  await mount(<Nork__EmployeeShiftsScreen />, { as, company, params });
  await screen.findByText('All shifts in schedule Harbour Street');
  await screen.findByText(/^Mar \d/);
}

async function inFilter(...texts: string[]) {
  fireEvent.press(screen.getByLabelText('Filter'));
  await screen.findByText('Apply');
  for (const text of texts) await press(text);
}

test('a manager sees the one week, and filters it', async () => {
  await open('manager');
  // One server shift proves that the earlier week is absent, and three entries match the leave
  // from March 3 to 5.
  expect(screen.getAllByText(/^Server/)).toHaveLength(1);
  expect(screen.getAllByText(/^time off$/i)).toHaveLength(3);

  // Cancelling the sheet must leave the list as it was.
  await inFilter('Late', 'Cancel');
  expect(screen.getAllByText(/^time off$/i)).toHaveLength(3);
  await inFilter('Absent', 'Apply');
  await screen.findByText('Late and absent shifts in schedule Harbour Street');
  await screen.findByText(/^Server/);
  expect(screen.queryByText(/^time off$/i)).toBeNull();

  // Pressing Absent a second time leaves no matching shift, so the empty text appears, until Reset
  // brings the leave back.
  await inFilter('Absent', 'Apply');
  await screen.findByText(/of Emma Castillo in schedule Harbour Street will appear here/);
  await inFilter('Reset');
  await screen.findAllByText(/^time off$/i);
  expect(screen.queryByText(/shifts in schedule/)).toBeNull();
});

test('a colleague gets no filter', async () => {
  await open('inTwoWorkspaces');
  // The helper has already waited for the list, so a missing button is not just a screen still
  // loading.
  expect(screen.queryByLabelText('Filter')).toBeNull();
});
