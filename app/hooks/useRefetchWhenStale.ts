import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { appState } from '#/platform/appState';

const staleAfter = 5 * 60_000;
/** Whoever only passes through the tab starts no request. */
const delay = 1000;

/** The screens of a tab share one, through a context. */
type Clock = { lastRefetchDataAt?: Date; setLastRefetchDataAt: (time: Date) => void };

/**
 * Refetches when the screen gains focus, at most every five minutes. `refetch` has to keep its identity. With `onReturn`
 * that runs instead, as seldom, and also when the application comes back to the front and while the screen stays there.
 */
export function useRefetchWhenStale(
  clock: Clock,
  refetch: () => unknown,
  isEnabled: boolean,
  onReturn?: () => unknown,
): void {
  const { lastRefetchDataAt, setLastRefetchDataAt } = clock;
  const latestOnReturn = useRef(onReturn);
  useEffect(() => {
    latestOnReturn.current = onReturn;
  });
  useFocusEffect(
    useCallback(() => {
      if (!isEnabled) return undefined;
      if (!lastRefetchDataAt) return setLastRefetchDataAt(new Date());
      const isStale = () => Date.now() - +lastRefetchDataAt > staleAfter;
      const run = (work: (() => unknown) | undefined) => {
        if (!work) return;
        setLastRefetchDataAt(new Date());
        work();
      };
      const staleIn = +lastRefetchDataAt + staleAfter - Date.now();
      const timer = isStale()
        ? setTimeout(() => run(latestOnReturn.current ?? refetch), delay)
        : setTimeout(() => appState.current() === 'active' && run(latestOnReturn.current), staleIn + 1);
      const leave = appState.subscribe((state) => {
        if (state === 'active' && isStale()) run(latestOnReturn.current);
      });
      return () => {
        clearTimeout(timer);
        leave();
      };
    }, [isEnabled, lastRefetchDataAt, setLastRefetchDataAt, refetch]),
  );
}
