/*
 * Checks the shift timers against a fake clock that starts at 12:00 UTC, with punches placed in
 * minutes from it. A table covers the break arithmetic, one test moves the clock as a phone would,
 * and the last watches the renders behind another tab. The hooks ask whether their screen is
 * focused, so they run inside a navigation container.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, render, renderHook } from '@testing-library/react-native';
import { ShiftHooks } from '#/features/shifts/ShiftHooks';
import { navigate } from '#/navigation/api/navigate';
import { appState } from '#/platform/appState';

const Tab = createBottomTabNavigator();

/**
 * Keeps the value of each render, so that a test can tell both that none took place and what the
 * first one showed.
 */
const renders: number[] = [];
function Timer() {
  renders.push(ShiftHooks.useRunningOnShiftTime(card(10)));
  return null;
}

const minute = 60_000;
const now = Date.parse('2026-06-10T12:00:00Z');
/** Punches so many minutes ago, in and out by turns. */
const card = (...ago: number[]) => ({
  punches: ago.map((minutes, index) => ({
    punchType: index % 2 === 0 ? ('CLOCK_IN' as const) : ('CLOCK_OUT' as const),
    atTime: new Date(now - minutes * minute),
  })),
});

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// In the third case the earlier break of 100 - 90 = 10 minutes leaves 20 of the 30, and the
// running 25 overrun them by 5, hence -300. In the fourth the earlier 50 use up everything, the
// rest stops at 0, and only the running 25 count.
test.each([
  ['no planned break counts up', card(200, 25), 0, 1500],
  ['a first break counts down', card(200, 25), 30, 300],
  ['earlier breaks use up the allowance', card(200, 100, 90, 25), 30, -300],
  ['an allowance that is gone is not owed twice', card(200, 100, 50, 25), 30, -1500],
])('the break timer: %s', (_, timeCard, breakDuration, seconds) => {
  const { result } = renderHook(() => ShiftHooks.useRunningOnBreakTime(timeCard, { breakDuration }), {
    wrapper: NavigationContainer,
  });
  expect(result.current).toBe(seconds);
});

test('the timers follow the clock: through ticks, the background and a new punch', () => {
  const listeners: Parameters<typeof appState.subscribe>[0][] = [];
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.push(listener);
    return () => {};
  });
  const shift = { endTime: new Date(now + 30 * minute) };
  const { result, rerender } = renderHook(
    (timeCard: ReturnType<typeof card>) => [
      ShiftHooks.useRunningOnShiftTime(timeCard),
      ShiftHooks.useCountDownOnShiftTime(shift),
    ],
    { initialProps: card(10), wrapper: NavigationContainer },
  );
  act(() => jest.advanceTimersByTime(2000));
  expect(result.current).toEqual([602, 1798]);

  act(() => {
    for (const listener of listeners) listener('background');
    // Moving the system time fires no interval, so the new values have to come from the "active"
    // event.
    jest.setSystemTime(now + 60 * minute);
    for (const listener of listeners) listener('active');
  });
  expect(result.current).toEqual([4200, 0]);

  act(() => jest.advanceTimersByTime(5 * minute));
  // Negative minutes lie after the start: the last clock-in is at minute 64 and the clock stands
  // at 65, which makes 60 seconds.
  rerender(card(10, -20, -64));
  expect(result.current).toEqual([60, 0]);
});

test('a timer rests while another tab is in front, and is right as soon as its own shows again', () => {
  render(
    <NavigationContainer ref={navigate.ref}>
      <Tab.Navigator>
        <Tab.Screen name="HOME_TAB" component={Timer} />
        <Tab.Screen name="INBOX_TAB">{() => null}</Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
  );
  act(() => navigate('INBOX_TAB'));
  const { length } = renders;
  act(() => jest.advanceTimersByTime(minute));
  expect(renders).toHaveLength(length);
  act(() => navigate('HOME_TAB'));
  // The first render after the return must already be right: 10 minutes and the one spent away are
  // 660 seconds.
  expect(renders[length]).toBe(660);
});
