import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

const staleAfter = 5 * 60_000;
/** Whoever only passes through the tab starts no request. */
const delay = 1000;

/** The screens of a tab share one, through a context. */
type Clock = { lastRefetchDataAt?: Date; setLastRefetchDataAt: (time: Date) => void };

/** Refetches when the screen gains focus, at most every five minutes. `refetch` has to keep its identity. */
export function useRefetchWhenStale(clock: Clock, refetch: () => unknown, isEnabled: boolean): void {
  const { lastRefetchDataAt, setLastRefetchDataAt } = clock;
  useFocusEffect(
    useCallback(() => {
      if (!isEnabled) return undefined;
      if (!lastRefetchDataAt) return setLastRefetchDataAt(new Date());
      if (Date.now() - +lastRefetchDataAt <= staleAfter) return undefined;
      const timer = setTimeout(() => {
        setLastRefetchDataAt(new Date());
        refetch();
      }, delay);
      return () => clearTimeout(timer);
    }, [isEnabled, lastRefetchDataAt, setLastRefetchDataAt, refetch]),
  );
}
