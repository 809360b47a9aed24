import { useFocusEffect } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';

const staleAfter = 5 * 60_000;
const delay = 1000;

/**
 * Refreshes a screen of the schedule tab when somebody comes back to it after a while, and gives that refresh for a pull.
 * All screens of the tab share one clock; outside of it there is none, and only a pull refreshes.
 */
export function useRefreshOnFocus(refetch: () => Promise<void>, isEnabled = true): () => Promise<void> {
  const { lastRefetchDataAt, setLastRefetchDataAt } = use(SchedulerWeekContext.context);
  const refresh = useCallback(() => {
    setLastRefetchDataAt(new Date());
    return refetch();
  }, [refetch, setLastRefetchDataAt]);

  useFocusEffect(
    useCallback(() => {
      if (!isEnabled) return undefined;
      if (!lastRefetchDataAt) return setLastRefetchDataAt(new Date());
      if (Date.now() - +lastRefetchDataAt <= staleAfter) return undefined;
      const timer = setTimeout(refresh, delay);
      return () => clearTimeout(timer);
    }, [isEnabled, lastRefetchDataAt, setLastRefetchDataAt, refresh]),
  );
  return refresh;
}
