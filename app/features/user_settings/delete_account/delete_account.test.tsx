/*
 * Walks through the delete-account screen against the test server: an empty submit, a cancelled
 * confirmation, a lost request and finally a double tap.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Nork__UserMenu_DeleteAccountScreen } from '#/features/user_settings/delete_account/Nork__UserMenu_DeleteAccountScreen';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

test('the request needs a reason and a confirmation, and is a success only once it has arrived', async () => {
  const { company } = await mount(<Nork__UserMenu_DeleteAccountScreen />, { as: 'employee' });
  await press('Submit');
  await screen.findByText('Please select at least a reason');
  // Picks two reasons, cancels at the confirmation, then removes Too Complex and adds Unused. This
  // works only if cancelling unlocks the form, and it leaves ['Other', 'Unused'].
  for (const text of ['Other', 'Too Complex', 'Submit', 'Cancel', 'Too Complex', 'Unused']) await press(text);

  company.faults.add({ operation: 'RequestToDestroyUserMutation', kind: 'drop' });
  for (const text of ['Submit', 'Send Request']) await press(text);
  await screen.findByText(/Check your internet connection/);
  expect(screen.queryByText('You will receive an email soon')).toBeNull();

  await screen.findByText('Submit');
  await press('Submit');
  const send = screen.getByText('Send Request');
  // Both presses share one act, so no render comes between them and the second meets the same
  // pending request.
  act(() => {
    fireEvent.press(send);
    fireEvent.press(send);
  });
  await screen.findByText('You will receive an email soon');
  // A single entry proves that neither the dropped request nor the second tap was recorded.
  expect(company.db.DestroyRequest.list()).toMatchObject([{ reasons: ['Other', 'Unused'], note: '' }]);
});
