/*
 * Counts the pending fake timers to tell whether the loading bar still moves, first in view, then
 * frozen behind another screen, then in view again.
 */
import { act, render } from '@testing-library/react-native';
import { Freeze } from '#/platform/Freeze';
import { KitProviders } from '#/testing/KitProviders';
import { AnimatedProgressBinding } from '#/ui/status/AnimatedProgressBinding';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a loading bar rests while its screen is covered', async () => {
  const bar = (isCovered: boolean) => (
    <Freeze freeze={isCovered}>
      <AnimatedProgressBinding.NorkProgressBar loading />
    </Freeze>
  );
  // The repeat is endless, so a timer stays pending however far the clock moves, and none left
  // means that the animation was cancelled.
  const isMoving = () => {
    act(() => jest.advanceTimersByTime(1000));
    return jest.getTimerCount() > 0;
  };
  const { rerender } = render(bar(false), { wrapper: KitProviders });
  const seen = [isMoving()];
  for (const isCovered of [true, false]) {
    await act(async () => rerender(bar(isCovered)));
    seen.push(isMoving());
  }
  expect(seen).toEqual([true, false, true]);
});
