import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatest } from '#/core/useLatest';
import { appState } from '#/platform/appState';

const staleAfter = 5 * 60_000;
/** Whoever only passes through the tab starts no request. */
const delay = 1000;

/** The screens of a tab share one, through a context. */
type Clock = { lastRefetchDataAt?: Date; setLastRefetchDataAt: (time: Date) => void };

/**
 * Refetches when the screen gains focus, at most every five minutes. With `staysFresh` also, as seldom, when the
 * application comes back to the front and while the screen stays there.
 */
export function useRefetchWhenStale(
  { lastRefetchDataAt, setLastRefetchDataAt }: Clock,
  refetch: () => unknown,
  isEnabled: boolean,
  staysFresh = false,
): void {
  const run = useLatest(() => {
    setLastRefetchDataAt(new Date());
    refetch();
  });
  useFocusEffect(
    useCallback(() => {
      if (!isEnabled) return undefined;
      if (!lastRefetchDataAt) return setLastRefetchDataAt(new Date());
      const isStale = () => Date.now() - +lastRefetchDataAt > staleAfter;
      const staleIn = +lastRefetchDataAt + staleAfter - Date.now();
      const timer = isStale()
        ? setTimeout(run, delay)
        : setTimeout(() => staysFresh && appState.current() === 'active' && run(), staleIn + 1);
      const leave = appState.subscribe((state) => {
        if (staysFresh && state === 'active' && isStale()) run();
      });
      return () => {
        clearTimeout(timer);
        leave();
      };
    }, [isEnabled, staysFresh, lastRefetchDataAt, setLastRefetchDataAt]),
  );
}
