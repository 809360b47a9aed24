/*
 * Draws the root component with a mocked navigator that prints the current language, which tells
 * when the saved state has been read and which language is in use. Spies on notifications,
 * analytics and storage then show what a start sets off, with a screen and without one.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { currentLanguage } from '#/i18n/I18n';
import { analytics } from '#/platform/analytics';
import { localNotifications } from '#/platform/localNotifications';
import { storage } from '#/platform/storage';
import { AppRoot } from '#/shell/AppRoot';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

/**
 * Jest lifts its mocks above the imports and lets their factories use outside names only if these
 * begin with mock.
 */
function mockNavigator({ children }: PropsWithChildren) {
  return (
    <>
      <Text>{currentLanguage()}</Text>
      {children}
    </>
  );
}

// What stands on the root is not at issue here.
jest.mock('#/navigation/AppNavigator', () => ({
  AppNavigator: (props: PropsWithChildren) => mockNavigator(props),
}));

/**
 * Creating a channel fails here on purpose: the start must go on and still ask for the other
 * channels.
 */
const createChannel = jest.spyOn(localNotifications, 'createChannel').mockRejectedValue(new Error('Not now'));
const clear = jest.spyOn(localNotifications, 'clear').mockResolvedValue();
const setEnabled = jest.spyOn(analytics, 'setEnabled');
const read = jest.spyOn(storage, 'get');

// Forgets the calls but keeps the mocked results, which are set only once, above.
beforeEach(() => jest.clearAllMocks());

test('a start reads what was saved once, and another language draws everything anew without reading it again', async () => {
  render(<AppRoot.HeadlessCheck />);
  // Nothing is drawn until the saved state has been read, so the language is missing at first.
  expect(screen.queryByText('en')).toBeNull();
  await screen.findByText('en');
  await waitFor(() => expect(createChannel).toHaveBeenCalled());
  expect(createChannel.mock.calls.map(([{ id, importance }]) => `${id} ${importance}`)).toEqual([
    'leaveRequest high',
    'shifts high',
    'messages high',
    'timesheets high',
    'others default',
  ]);
  expect([clear.mock.calls.length, setEnabled.mock.calls]).toEqual([1, [[false]]]);

  const reads = read.mock.calls.length;
  act(() => AppStoreSetup.store.dispatch(AppAction.Session.SetLanguage('de')));
  screen.getByText('de');
  expect(read).toHaveBeenCalledTimes(reads);
  // Both tests share one store, and the next one waits for English.
  act(() => AppStoreSetup.store.dispatch(AppAction.Session.SetLanguage('en')));
});

test('a start without a screen leaves notifications, channels and analytics alone', async () => {
  render(<AppRoot.HeadlessCheck isHeadless />);
  await screen.findByText('en');
  expect([createChannel, clear, setEnabled].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 0]);
});
