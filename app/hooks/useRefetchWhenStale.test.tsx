/*
 * Checks when a screen with `staysFresh` asks for its records again: on the return to the
 * application, and by a timer while it stays in front. The first test catches the listeners of the
 * application state and moves only what Date.now gives; the second runs on fake timers. Both leave
 * the screen by navigation, since focus is what sets up and ends the hook's listener and timer.
 */
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { useRefetchWhenStale } from '#/hooks/useRefetchWhenStale';
import { navigate } from '#/navigation/api/navigate';
import { type AppStateName, appState } from '#/platform/appState';
import { mount } from '#/testing/mount';

const refetch = jest.fn();

afterEach(jest.restoreAllMocks);

function Screen() {
  // Starts without a time, so the first focus only notes the present one and requests nothing. The
  // five minutes count from there.
  const [lastRefetchDataAt, setLastRefetchDataAt] = useState<Date>();
  useRefetchWhenStale({ lastRefetchDataAt, setLastRefetchDataAt }, refetch, true, true);
  return null;
}

test('the screen in front is refreshed on the return to the application, at most every five minutes', async () => {
  const listeners = new Set<(state: AppStateName) => void>();
  // Keeps the set equal to the live subscriptions, since the returned function removes the
  // listener again. The last step of the test depends on that.
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  await mount(<Screen />);
  let now = Date.now();
  // Put in place after the mount, which has noted the real time. From here the hook's age check
  // reads `now`, while no timer moves.
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  const comeBackAfter = (minutes: number) => {
    now += minutes * 60_000;
    act(() => {
      // Goes over a copy: a refetch changes the noted time, which makes the hook subscribe anew,
      // and a loop over the set itself would also visit listeners added meanwhile.
      for (const listener of [...listeners]) listener('active');
    });
  };
  comeBackAfter(4);
  expect(refetch).toHaveBeenCalledTimes(0);
  // Four and two minutes make six since the mount, which is past the limit of five.
  comeBackAfter(2);
  expect(refetch).toHaveBeenCalledTimes(1);
  // Losing focus ends the subscription, so the return an hour later reaches no listener of this
  // screen.
  act(() => navigate('SIGN_IN_SCREEN'));
  comeBackAfter(60);
  expect(refetch).toHaveBeenCalledTimes(1);
});

test('a screen that stays in front is refreshed once its records are five minutes old', async () => {
  // The mock is shared by both tests, so its count is cleared before this one.
  refetch.mockClear();
  await mount(<Screen />);
  jest.useFakeTimers();
  // The timer from the mount is a real one. Leaving clears it, and coming back sets a fake one for
  // what remains of the five minutes.
  act(() => navigate('SIGN_IN_SCREEN'));
  act(() => navigate.back());
  act(() => jest.advanceTimersByTime(4 * 60_000));
  expect(refetch).not.toHaveBeenCalled();
  // At six minutes the timer has fired once, just after the fifth. The refetch noted a new time,
  // so the next one is due only about five minutes later.
  act(() => jest.advanceTimersByTime(2 * 60_000));
  expect(refetch).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
