import { use, useCallback } from 'react';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { useRefetchWhenStale } from '#/hooks/useRefetchWhenStale';

/**
 * Refreshes a screen of the schedule tab when somebody comes back to it after a while, and gives that refresh for a pull.
 * All screens of the tab share one clock; outside of it there is none, and only a pull refreshes.
 */
export function useRefreshOnFocus(refetch: () => Promise<void>, isEnabled = true): () => Promise<void> {
  const clock = use(SchedulerWeekContext.context);
  const { setLastRefetchDataAt } = clock;
  const refresh = useCallback(() => {
    setLastRefetchDataAt(new Date());
    return refetch();
  }, [refetch, setLastRefetchDataAt]);

  useRefetchWhenStale(clock, refetch, isEnabled, true);
  return refresh;
}
