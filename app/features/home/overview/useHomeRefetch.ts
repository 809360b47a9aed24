import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';
import { ClockHooks } from '#/core/time/ClockHooks';
import { HomeTabRefetchContext } from '#/features/home/HomeTabRefetchContext';
import type { QueryStatus } from '#/graphql/NorkQuery';

const staleAfter = 5 * 60_000;
/** Whoever only passes through the tab starts no request. */
const focusDelay = 1000;

type Queries = readonly Pick<QueryStatus, 'refetch'>[];

type Options = {
  /** Refetched on a pull, and when the application comes back to the front. */
  all: Queries;
  /** Refetched when the home gains focus, at most every five minutes. */
  onFocus: Queries;
  /** Whether a refetch of all postpones the next one on focus. */
  stampsAll?: boolean;
};

const refetch = (queries: Queries) => Promise.all(queries.map((query) => query.refetch()));

/** Keeps a home fresh, and gives what a pull does. */
export function useHomeRefetch(options: Options): () => Promise<unknown> {
  const { lastRefetchDataAt, setLastRefetchDataAt } = useContext(HomeTabRefetchContext.context);
  const isSlowDevice = DeviceHooks.useIsSlowDevice();
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });

  useFocusEffect(
    useCallback(() => {
      if (isSlowDevice) return undefined;
      if (!lastRefetchDataAt) return setLastRefetchDataAt(new Date());
      if (Date.now() - +lastRefetchDataAt <= staleAfter) return undefined;
      const timer = setTimeout(() => {
        void refetch(latest.current.onFocus);
        setLastRefetchDataAt(new Date());
      }, focusDelay);
      return () => clearTimeout(timer);
    }, [isSlowDevice, lastRefetchDataAt, setLastRefetchDataAt]),
  );

  const refetchAll = useCallback(() => {
    if (latest.current.stampsAll) setLastRefetchDataAt(new Date());
    return refetch(latest.current.all);
  }, [setLastRefetchDataAt]);
  ClockHooks.useAppStateChange(refetchAll);
  return refetchAll;
}
