import { act } from '@testing-library/react-native';
import { MinuteTick } from '#/core/time/MinuteTick';

/** Lets the time pass on a phone that nobody puts away. `jest.useRealTimers()` brings the present back. */
export function moveClock(minutes: number): void {
  jest.useFakeTimers({
    now: Date.now() + minutes * 60_000,
    doNotFake: [
      'setTimeout',
      'clearTimeout',
      'setInterval',
      'clearInterval',
      'setImmediate',
      'clearImmediate',
      'requestAnimationFrame',
      'cancelAnimationFrame',
      'requestIdleCallback',
      'cancelIdleCallback',
      'nextTick',
      'queueMicrotask',
      'performance',
      'hrtime',
    ],
  });
  act(MinuteTick.run);
}
