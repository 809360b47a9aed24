/*
 * Mounts the screen against a sample server and presses through it as a user would. The tests
 * cover who is offered a swap under private scheduling, and the two ways of telling the manager: a
 * direct message or a rejection. `notify` brings the last two to the open dialog, and they then
 * check the shift in the server's database.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { Nork__CannotWorkScreen } from '#/features/shift_requests/trade/Nork__CannotWorkScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

async function notify() {
  const company = createServer();
  const { db } = company;
  // Takes the last of the employee's confirmed shifts; the sample data must hold at least one, or
  // reading `id` throws.
  const { id } = db.Shift.list({ assigneeId: person(db, 'employee').id, state: 'CONFIRMED' }).at(-1)!;
  await mount(<Nork__CannotWorkScreen />, { as: 'employee', company, params: { shiftId: id } });
  await screen.findByText('Cannot work?');
  await press('Notify manager');
  await press('Next');
  // `saved` looks the shift up at each call, so it shows the state after the presses that came
  // before it.
  return { company, saved: () => db.Shift.get(id) };
}

test.each([
  ['employee', false],
  ['manager', true],
] as const)('while shifts are private the %s is offered a swap: %s', async (as, isOffered) => {
  const company = createServer();
  const { db } = company;
  // Spreading the old settings keeps the rest of them, so only private scheduling differs from the
  // sample.
  for (const workspace of db.Workspace.list())
    db.Workspace.update(workspace, { settings: { ...workspace.settings, privateScheduling: true } });
  const { id } = db.Shift.list({ assigneeId: person(db, 'employee').id, state: 'CONFIRMED' }).at(-1)!;
  await mount(<Nork__CannotWorkScreen />, { as, company, params: { shiftId: id } });
  await screen.findByText('Notify manager');
  // The wait for 'Notify manager' above matters for the employee: on a screen still loading,
  // 'Trade shift' would be absent too and the check would pass for nothing.
  await waitFor(() => expect(screen.queryByText('Trade shift') !== null).toBe(isOffered));
});

test('the private message goes to whoever made the shift', async () => {
  const { saved } = await notify();
  await press('Continue');
  await waitFor(() =>
    expect(navigate.ref.getCurrentRoute()).toMatchObject({
      name: 'DIRECT_MESSAGES_SCREEN',
      params: { recipient: { id: saved()?.requesterId } },
    }),
  );
  expect(saved()?.state).toBe('CONFIRMED');
});

test('a refused rejection keeps both choices for the next try', async () => {
  const { company, saved } = await notify();
  company.faults.add({ operation: 'RejectShiftMutation', kind: 'refuse', message: 'Not now' });
  await press('Reject this shift');
  await press('Continue');
  await screen.findByText('Not now');

  // The dialog closed on the first try but kept 'reject', and the screen kept its own choice, so
  // two presses repeat the request.
  await press('Next');
  await press('Continue');
  await screen.findByText('Shift rejected');
  expect(saved()?.state).toBe('REJECTED');
});
