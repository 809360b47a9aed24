/*
 * Checks that a page's day stands still over midnight while the phone is being touched, and moves
 * on after five minutes without a touch. A fake clock starts ten minutes before midnight, a touch
 * is a call of the root's key handler, and the tests walk the clock on by minutes. The time of the
 * last touch lives in the module under test, so it outlives both a page and a test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { ClockHooks } from '#/core/time/ClockHooks';
import { usePageTime } from '#/hooks/usePageTime';
import { Freeze } from '#/platform/Freeze';
import { RootInput } from '#/ui/overlays/RootInput';

const touch = () => void RootInput.props.onKeyDownCapture();

/**
 * The wrapper reads this when it renders, so a change shows only after a rerender.
 */
let isCovered: boolean;
const wrapper = ({ children }: PropsWithChildren) => createElement(Freeze, { freeze: isCovered, children });

function open() {
  const { result, rerender } = renderHook(
    () => {
      const timeAt = usePageTime();
      return ClockHooks.useByClock((now) => CalendarDay.of(timeAt(now)));
    },
    { wrapper },
  );
  return {
    day: () => result.current,
    pass(minutes: number) {
      // One act for each minute lets React render between the ticks, as on a phone, rather than
      // once after the whole span.
      for (let minute = 0; minute < minutes; minute++) act(() => jest.advanceTimersByTime(60_000));
    },
    cover(covers: boolean) {
      // Must be set before the rerender, which is what makes the wrapper read it.
      isCovered = covers;
      return act(async () => rerender({}));
    },
  };
}

beforeEach(() => {
  isCovered = false;
  jest.useFakeTimers({ now: new Date('2024-03-05T23:50:00') });
  // Comes after the fake clock is set, so that the last touch is at 23:50 and not at the time left
  // by the module's loading or by the test before.
  touch();
});
afterEach(() => jest.useRealTimers());

test('a page in use keeps its day over midnight, until it has been left alone for some minutes', () => {
  const { day, pass } = open();
  pass(8);
  // 23:58, eight minutes after the last touch: that is a pause, so a new stretch of use begins
  // here and the page stands at 23:58.
  touch();
  pass(4);
  expect(day()).toBe('2024-03-05');
  // A page opened at 00:02 takes its own opening time, which is later than the start of use at
  // 23:58, and so has the new day at once.
  expect(open().day()).toBe('2024-03-06');
  touch();
  pass(4);
  expect(day()).toBe('2024-03-05');
  // 00:07 is exactly five minutes after the touch at 00:02. The limit itself already counts as a
  // pause, so the page follows the clock again.
  pass(1);
  expect(day()).toBe('2024-03-06');
  // This touch starts a new stretch at 00:07, so the page stands still again, now within the new
  // day.
  touch();
  pass(1);
  expect(day()).toBe('2024-03-06');
});

test('a covered page keeps its day for a look at another one, and not overnight', async () => {
  const { day, pass, cover } = open();
  pass(8);
  touch();
  await cover(true);
  pass(4);
  // 00:02, four minutes after the last touch: use goes on elsewhere in the application, so the
  // covered page still counts from 23:58.
  touch();
  await cover(false);
  expect(day()).toBe('2024-03-05');
  await cover(true);
  pass(6 * 60);
  // 06:02, after six hours without a touch: use begins anew, and the page comes back with the new
  // day although it was never closed.
  touch();
  await cover(false);
  expect(day()).toBe('2024-03-06');
});
