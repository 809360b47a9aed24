import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * The function as it was last rendered, under one identity: for effects, subscriptions and memoised children. React's
 * own `useEffectEvent` keeps the first one for good in a component within `memo` (React 19.2.3).
 */
export function useLatest<Args extends unknown[], Result>(
  run: (...args: Args) => Result,
): (...args: Args) => Result {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  return useCallback((...args) => latest.current(...args), []);
}
