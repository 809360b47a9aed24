/*
 * Drives the banner host through FlashMessage, as a screen would, and through a ref where a banner
 * has to land on one certain host. The clock is fake, so the tests step past two limits by hand:
 * the 1000 ms in which a change of screen is ignored, and the 2500 ms after which a banner may go.
 * Calls that raise a banner stand in act, so that it has rendered before the next query.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { setLanguage } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { KitProviders } from '#/testing/KitProviders';
import { mount } from '#/testing/mount';
import { RootInput } from '#/ui/overlays/RootInput';
import { type FlashMessageHandle, NorkFlashMessage } from '#/ui/status/NorkFlashMessage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  setLanguage('en');
});

// The first error alone decides: its fullMessage comes first, then a text for its type, then the
// general one. The row with 'odd' falls through to the general text although the second error has
// a message.
test.each([
  [[], 'Something went wrong! Please try again later.'],
  [
    [
      { type: 'invalid_code', fullMessage: 'Taken' },
      { type: 'x', fullMessage: 'Second' },
    ],
    'Taken',
  ],
  [[{ type: 'invalid_code', fullMessage: null }], 'Your code is invalid'],
  [
    [{ type: 'not_authorized', fullMessage: null }],
    "You don't have the needed permissions to perform this action",
  ],
  [
    [
      { type: 'odd', fullMessage: null },
      { type: 'x', fullMessage: 'Second' },
    ],
    'Something went wrong! Please try again later.',
  ],
])('the errors %j show until the person dismisses them', (errors, text) => {
  render(<NorkFlashMessage />, { wrapper: KitProviders });
  act(() => FlashMessage.showErrors(errors));
  // Far beyond the 2500 ms after which a banner with autoHide would be gone.
  act(() => jest.advanceTimersByTime(60_000));
  screen.getByText('Error');
  fireEvent.press(screen.getByText(text));
  expect(screen.queryByText(text)).toBeNull();
});

test('an error that has been read gives way to the next touch, and a fresh one stays', () => {
  render(
    <View testID="all" {...RootInput.props}>
      <NorkFlashMessage />
    </View>,
    { wrapper: KitProviders },
  );
  // Calls the capture handler of the wrapper, which is where RootInput learns of a touch.
  const touch = () =>
    fireEvent(screen.getByTestId('all'), 'startShouldSetResponderCapture', { nativeEvent: {} });
  act(() => FlashMessage.showErrorMessage('Refused'));
  // The banner starts to listen for touches only after 2500 ms, so this one passes it by.
  touch();
  screen.getByText('Refused');
  act(() => jest.advanceTimersByTime(2500));
  touch();
  expect(screen.queryByText('Refused')).toBeNull();
});

test('an error goes when the screen is left, unless it has closed that screen itself', async () => {
  await mount(<View />);
  act(() => navigate('SIGN_IN_SCREEN'));
  // Both calls share one act, so the screen is left while the banner is just being raised.
  act(() => {
    FlashMessage.showErrorMessage('Gone meanwhile');
    navigate.back();
  });
  // From 1000 ms on the banner follows the navigation state, and the next navigate ends it.
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText('Gone meanwhile');
  act(() => navigate('SIGN_IN_SCREEN'));
  expect(screen.queryByText('Gone meanwhile')).toBeNull();
});

test('a banner whose time runs out just after the next was raised leaves that one', () => {
  render(<NorkFlashMessage />, { wrapper: KitProviders });
  act(() => FlashMessage.showSuccessMessage(undefined, undefined, 'Shift'));
  // Within one act the new banner has not rendered yet, so the first one's timer still runs and
  // fires at 2500 ms. It asks to hide its own request, which is no longer the latest, and nothing
  // happens.
  act(() => {
    FlashMessage.showErrorMessage('Refused');
    jest.advanceTimersByTime(2500);
  });
  screen.getByText('Refused');
});

test('a success goes by itself, and a newer banner has its own time', () => {
  render(<NorkFlashMessage />, { wrapper: KitProviders });
  act(() => FlashMessage.showSuccessMessage(undefined, undefined, 'Shift'));
  screen.getByText('Shift created');
  act(() => jest.advanceTimersByTime(2000));
  const onPress = jest.fn();
  act(() => FlashMessage.showCustomMessage({ type: 'info', description: 'New shift', onPress }));
  // At 4000 ms in all the first banner's end at 2500 is long past, but this one came at 2000 and
  // lasts until 4500.
  act(() => jest.advanceTimersByTime(2000));
  fireEvent.press(screen.getByText('New shift'));
  expect(onPress).toHaveBeenCalledTimes(1);
  act(() => FlashMessage.showSuccessMessage('deleted', 1, 'Shift'));
  act(() => jest.advanceTimersByTime(2500));
  expect(screen.queryByText('Shift deleted')).toBeNull();
});

test('the host that covers the others shows the banners, and leaves them to these when it goes', () => {
  const [below, above] = [createRef<FlashMessageHandle>(), createRef<FlashMessageHandle>()];
  // The key keeps this host mounted when a fragment takes the place of the single element, so it
  // stays the older of the two.
  const { rerender } = render(<NorkFlashMessage key="below" ref={below} />, { wrapper: KitProviders });
  rerender(
    <>
      <NorkFlashMessage key="below" ref={below} />
      <NorkFlashMessage key="above" ref={above} />
    </>,
  );
  act(() => FlashMessage.showErrorMessage('In front'));
  // The handle goes round FlashMessageHosts and reaches the covered host directly.
  act(() =>
    below.current?.show({ type: 'danger', message: 'Error', description: 'Behind', autoHide: false }),
  );
  expect(screen.getAllByText(/In front|Behind/)).toHaveLength(2);
  // On its way out the upper host hands over its latest request. A host holds one banner at a
  // time, so this replaces the one that stood behind.
  rerender(<NorkFlashMessage key="below" ref={below} />);
  expect(screen.getAllByText(/In front|Behind/)).toEqual([screen.getByText('In front')]);
});
