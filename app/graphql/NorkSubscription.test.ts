/*
 * Checks that `useCatchUp` reads again for every start, even one that comes during a read.
 */
import { act, renderHook } from '@testing-library/react-native';
import { NorkSubscription } from '#/graphql/NorkSubscription';

test('a subscription that starts right behind a catch-up is caught up with, and so is every later one', () => {
  const read = jest.fn();
  const { result: onStart } = renderHook(() => NorkSubscription.useCatchUp(read, false));
  // The second start comes from inside the first `read`, which makes two calls.
  read.mockImplementationOnce(() => onStart.current());
  act(() => onStart.current());
  expect(read).toHaveBeenCalledTimes(2);
  act(() => onStart.current());
  expect(read).toHaveBeenCalledTimes(3);
});
