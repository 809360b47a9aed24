import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';
import { ClockHooks } from '#/core/time/ClockHooks';
import { HomeTabRefetchContext } from '#/features/home/HomeTabRefetchContext';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { useRefetchWhenStale } from '#/hooks/useRefetchWhenStale';

type Queries = readonly Pick<QueryStatus, 'refetch'>[];

type Options = {
  /** Refetched on a pull, and when the application comes back to the front. */
  all: Queries;
  /** Refetched when the home gains focus, at most every five minutes. */
  onFocus: Queries;
  /** Refetched at every return from another screen: the server's counts follow no edit of the cache. */
  onReturn?: Queries;
  /** Whether a refetch of all postpones the next one on focus. */
  stampsAll?: boolean;
};

const refetch = (queries: Queries) => Promise.all(queries.map((query) => query.refetch()));

/** Keeps a home fresh, and gives what a pull does. */
export function useHomeRefetch(options: Options): () => Promise<unknown> {
  const clock = useContext(HomeTabRefetchContext.context);
  const { setLastRefetchDataAt } = clock;
  const isSlowDevice = DeviceHooks.useIsSlowDevice();
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });

  const refetchOnFocus = useCallback(() => refetch(latest.current.onFocus), []);
  useRefetchWhenStale(clock, refetchOnFocus, !isSlowDevice);

  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) void refetch(latest.current.onReturn ?? []);
      return () => {
        wasLeft.current = true;
      };
    }, []),
  );

  const refetchAll = useCallback(() => {
    if (latest.current.stampsAll) setLastRefetchDataAt(new Date());
    return refetch(latest.current.all);
  }, [setLastRefetchDataAt]);
  ClockHooks.useAppStateChange(refetchAll);
  return refetchAll;
}
