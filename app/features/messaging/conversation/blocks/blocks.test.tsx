/*
 * Renders the same blocks once as a message and once as a notification and checks where the two
 * differ: confirmation, marking as read, and pictures. Alerts and navigation are mocked, so the
 * tests read the recorded calls and answer the alert by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Nork__MessageAttachment } from '#/features/messaging/conversation/blocks/Nork__MessageAttachment';
import { Nork__NotificationAttachment } from '#/features/messaging/conversation/blocks/Nork__NotificationAttachment';
import { UrlNavigator } from '#/navigation/api/UrlNavigator';
import { alert } from '#/platform/alert';
import { KitProviders } from '#/testing/KitProviders';
import { press } from '#/testing/press';

/**
 * The second button carries a confirmation message, which only the notification should act on. The
 * picture shows which of the two draws images.
 */
const blocks = [
  { type: 'button', text: 'Open', action_id: 'navigate', value: 'norvik://leaves/1' },
  { type: 'button', text: 'Reject', action_id: 'reject', value: '1', confirmation_message: 'Really?' },
  { type: 'images', value: [{ uri: 'https://example.com/a.png' }] },
];
const ask = jest.spyOn(alert, 'show').mockImplementation();
const open = jest.spyOn(UrlNavigator, 'navigate').mockImplementation();
const perform = jest.fn();
// Clears the recorded calls but keeps the mocked implementations, so the spies need to be set up
// only once.
beforeEach(jest.clearAllMocks);

test('in a message a button runs at once, and not again until it has ended', async () => {
  render(<Nork__MessageAttachment blocks={blocks} attachments={[]} onPerformAction={perform} />, {
    wrapper: KitProviders,
  });
  expect(screen.getByLabelText('Open photo')).toBeOnTheScreen();
  await press('Reject');
  await press('Reject');
  // Two presses give one call, because `perform` has not called back yet and the guard is still
  // held. Only the first argument is compared; the others are callbacks.
  expect(perform.mock.calls.map(([action]) => action)).toEqual([['reject', '1']]);

  // The fourth argument is one of the three callbacks that end the action. Calling it frees the
  // button, so the next press makes the second call.
  act(perform.mock.calls[0][3]);
  await press('Reject');
  expect(perform).toHaveBeenCalledTimes(2);
});

test('a notification asks first, is read once it is followed, and shows no pictures', async () => {
  const markAsRead = jest.fn();
  render(
    <Nork__NotificationAttachment blocks={blocks} onPerformAction={perform} markMessageAsRead={markAsRead} />,
    { wrapper: KitProviders },
  );
  expect(screen.queryByLabelText('Open photo')).toBeNull();

  await press('Reject');
  expect(perform).not.toHaveBeenCalled();
  // The alert gets a title, the question and its buttons, with the agreeing one first and labeled
  // like the block.
  const [, question, [agree]] = ask.mock.calls[0]!;
  expect([question, agree?.text]).toEqual(['Really?', 'Reject']);
  act(() => agree?.onPress?.());
  expect(perform).toHaveBeenCalledTimes(1);

  await press('Open');
  expect(open).toHaveBeenCalledWith('norvik://leaves/1');
  // A single call shows that the rejection before it did not mark the message as read.
  expect(markAsRead).toHaveBeenCalledTimes(1);
});
