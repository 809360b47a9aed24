/*
 * Drives the export screen against a sample company, checking the status sheet, a failed and a
 * doubled export, and a user without an e-mail address.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Nork__ShiftScheduleExportToFileScreen } from '#/features/schedule_views/export/Nork__ShiftScheduleExportToFileScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';

/**
 * Goes one press at a time, because a text may appear only after the press before it.
 */
async function pressAll(...texts: string[]) {
  for (const text of texts) await press(text);
}

test('statuses count once applied, and one file arrives for two taps', async () => {
  const { company } = await mount(<Nork__ShiftScheduleExportToFileScreen />, { as: 'owner' });
  // Cancel must drop the tick on Absent: the next line looks for 'All statuses' again.
  await pressAll('Status', 'Absent', 'Cancel');
  await pressAll('All statuses', 'Late', 'Confirmed', 'Apply');
  await pressAll('Late, Confirmed', 'Reset');
  await pressAll('All statuses', 'Finished', 'Apply');

  // The first request fails, and the chosen status must survive it.
  company.faults.add({ operation: 'ExportScheduleMutation', kind: 'drop' });
  await press('Export');
  await screen.findByText('Error');
  expect(screen.getByText('Finished')).toBeOnTheScreen();

  const button = screen.getByText('Export');
  // Both presses share one `act`, so the second comes before the button can be redrawn as loading.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
    await new Promise(requestAnimationFrame);
  });
  await waitFor(() =>
    expect(navigate.ref.getRootState()?.routes.map(({ name }) => name)).toEqual([
      'SHIFT_SCHEDULE_EXPORT_MESSAGE_SCREEN',
    ]),
  );
  // Matching against a list of one also proves that no second message was sent.
  expect(company.db.Message.list({ kind: 'export' })).toMatchObject([
    { to: person(company.db, 'owner').email },
  ]);
});

test('somebody without an e-mail address is not promised a file', async () => {
  const { company } = await mount(<Nork__ShiftScheduleExportToFileScreen />, { as: 'manager' });
  // Removed after mounting, so the form is already on show when the address goes.
  company.db.User.update(person(company.db, 'manager'), { email: null });
  await press('Export');
  await screen.findByText(/Add an e-mail address/);
  expect(navigate.ref.getCurrentRoute()?.name).toBe('TEST_SCREEN');
});
