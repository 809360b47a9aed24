/*
 * Checks the clock hooks and the effect after updates against a fake clock and a simulated
 * application state. Time moves only through `pass`, and the application's state only through
 * `become`. Besides the values, the tests count renders, timers and listeners, so a hook that
 * shows the right time but leaves something running fails too.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { ClockHooks } from '#/core/time/ClockHooks';
import { UpdateHooks } from '#/core/UpdateHooks';
import { type AppStateName, appState } from '#/platform/appState';
import { Freeze } from '#/platform/Freeze';

/**
 * Shared by all tests here, so an expected size of zero also needs the earlier tests' hooks to
 * have unsubscribed.
 */
const listeners = new Set<(state: AppStateName) => void>();
const become = (...states: AppStateName[]) =>
  act(() => {
    // A copy, because a listener may subscribe or unsubscribe while it is called.
    for (const state of states) for (const listener of [...listeners]) listener(state);
  });

beforeEach(() => {
  // One minute before midnight. Without a zone in the text it is local time, as is the day that
  // `CalendarDay.of` reads.
  jest.useFakeTimers({ now: new Date('2024-03-05T23:59:00') });
  jest.spyOn(appState, 'current').mockReturnValue('active');
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('a timer goes up each second, can be stopped, and follows a new start', () => {
  // What a missing time gives must not draw for ever.
  renderHook(() => ClockHooks.useTimer(Number.NaN)).unmount();
  const { result, rerender, unmount } = renderHook((start: number) => ClockHooks.useTimer(start), {
    initialProps: 10,
  });
  expect(result.current[0]).toBe(10);
  pass(2);
  expect(result.current[0]).toBe(12);
  act(() => result.current[1](false));
  pass(5);
  expect(result.current[0]).toBe(12);
  act(() => result.current[1]((isRunning) => !isRunning));
  pass(0.5);
  rerender(100);
  expect(result.current[0]).toBe(100);
  pass(0.5);
  // Half a second after the new start, but a whole one after the timer was set going again: a new
  // start doesn't put off the next tick.
  expect(result.current[0]).toBe(101);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

test('a count-down goes on below zero', () => {
  const { result } = renderHook(() => ClockHooks.useCountDownTimer(2));
  pass(3);
  expect(result.current[0]).toBe(-1);
});

test('the time when somebody came is read again at each return to the application, and at no other time', () => {
  const { result, unmount } = renderHook(() => ClockHooks.useToday());
  // The clock is now at 00:01 of the next day, and the value must still be the old one.
  pass(120);
  expect(result.current).toEqual(new Date('2024-03-05T23:59:00'));
  become('background', 'active');
  expect(result.current).toEqual(new Date('2024-03-06T00:01:00'));
  unmount();
  expect(listeners.size).toBe(0);
});

test('what goes by the clock renders when it changes, and no timer runs where nobody would see it', async () => {
  const renders: string[] = [];
  let isCovered = false;
  const wrapper = ({ children }: PropsWithChildren) => createElement(Freeze, { freeze: isCovered, children });
  const { rerender, unmount } = renderHook(
    () => {
      // The year stays the same throughout, so this use must cause no render of its own. One would
      // show as a repeated day in `renders`.
      ClockHooks.useByClock((now) => now.getFullYear());
      renders.push(ClockHooks.useByClock(CalendarDay.of));
    },
    { wrapper },
  );
  // The wrapper reads `isCovered` when it renders, so the new value takes effect only with the
  // rerender.
  const cover = (covered: boolean) => {
    isCovered = covered;
    return act(async () => rerender({}));
  };
  const day = 24 * 60 * 60;
  // Two uses of the clock share one timer.
  expect(jest.getTimerCount()).toBe(1);
  pass(59);
  expect(renders).toEqual(['2024-03-05']);
  pass(1);
  expect(renders).toEqual(['2024-03-05', '2024-03-06']);
  // 23:59:59 on March 6, a second short of the next change.
  pass(day - 1);
  expect(renders).toHaveLength(2);

  become('background');
  expect(jest.getTimerCount()).toBe(0);
  pass(day);
  expect(renders).toHaveLength(2);
  become('active');
  // A day went by in the background, and the return catches up with a single render.
  expect(renders.slice(2)).toEqual(['2024-03-07']);

  await cover(true);
  pass(day);
  // Under a cover the hook gives up its listener as well as its timer.
  expect([jest.getTimerCount(), listeners.size]).toEqual([0, 0]);
  await cover(false);
  expect(renders.at(-1)).toBe('2024-03-08');
  unmount();
  // Crosses midnight once more, when nothing may be left to wake up.
  pass(1);
  expect([jest.getTimerCount(), listeners.size]).toEqual([0, 0]);
});

test('leaving the front counts once, however far the application goes', () => {
  const calls: string[] = [];
  renderHook(() =>
    ClockHooks.useAppStateChange(
      () => calls.push('front'),
      () => calls.push('back'),
    ),
  );
  // The first state other than active counts as leaving. The three after it add nothing, until
  // active counts as the return.
  become('inactive', 'background', 'inactive', 'background', 'active');
  expect(calls).toEqual(['back', 'front']);
});

test('an effect after updates skips the first drawing and cleans up', () => {
  const calls: string[] = [];
  const { rerender, unmount } = renderHook(
    ({ a, b }: { a: number; b: number }) =>
      UpdateHooks.useDidUpdateEffect2(() => {
        calls.push(`run ${a}${b}`);
        return () => void calls.push(`end ${a}${b}`);
      }, [a, b]),
    { initialProps: { a: 1, b: 1 } },
  );
  // Equal values run nothing, so the first entry comes from the change of b to 2. Each later run
  // is preceded by the clean-up of the one before, and the unmounting ends the last.
  rerender({ a: 1, b: 1 });
  rerender({ a: 1, b: 2 });
  rerender({ a: 2, b: 2 });
  unmount();
  expect(calls).toEqual(['run 12', 'end 12', 'run 22', 'end 22']);
});
