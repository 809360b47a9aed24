/*
 * Checks that `getInitial` gives a message only once, even after another has been opened. The
 * messaging package is replaced by mocks, so the test decides what the phone hands over.
 */
import { getInitialNotification, onNotificationOpenedApp } from '@react-native-firebase/messaging';
import { push } from '#/platform/push';

jest.mock('#/platform/hasFirebase', () => ({ hasFirebase: () => true }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  getInitialNotification: jest.fn(),
  onNotificationOpenedApp: jest.fn(),
}));

const message = (messageId: string) => ({ messageId, data: { url: `shifts/${messageId}` } }) as never;

test('a message opens its screen once, however often the phone names it', async () => {
  jest.mocked(getInitialNotification).mockResolvedValue(message('morning'));
  expect(await push.getInitial()).toMatchObject({ url: 'shifts/morning' });
  expect(await push.getInitial()).toBeUndefined();

  const listener = jest.fn();
  push.subscribeToOpened(listener);
  // Calls the handler that `push` registered and waits for it, since the message is remembered
  // only after the listener has run.
  await jest.mocked(onNotificationOpenedApp).mock.calls[0]![1](message('noon'));
  expect(listener).toHaveBeenCalledTimes(1);
  jest.mocked(getInitialNotification).mockResolvedValue(message('noon'));
  expect(await push.getInitial()).toBeUndefined();
  // The earlier message is still remembered after a second one has joined the list.
  jest.mocked(getInitialNotification).mockResolvedValue(message('morning'));
  expect(await push.getInitial()).toBeUndefined();
});
