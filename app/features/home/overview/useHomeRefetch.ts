import { useContext, useEffect, useRef } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';
import { AppStore } from '#/core/store/AppStore';
import { ClockHooks } from '#/core/time/ClockHooks';
import { UpdateHooks } from '#/core/UpdateHooks';
import { useLatest } from '#/core/useLatest';
import { HomeHooks } from '#/features/home/HomeHooks';
import { HomeTabRefetchContext } from '#/features/home/HomeTabRefetchContext';
import { CurrentSession } from '#/graphql/CurrentSession';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { useOnReturn } from '#/hooks/useOnReturn';
import { useRefetchWhenStale } from '#/hooks/useRefetchWhenStale';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { useIsOnline } from '#/ui/status/useIsOnline';

type Queries = readonly Pick<QueryStatus, 'refetch' | 'loading'>[];

type Options = {
  /** Refetched on a pull, on a new day, and when the application comes back to the front or gets its connection back. */
  all: Queries;
  /** Refetched when the home gains focus, at most every five minutes. */
  onFocus: Queries;
  /** Refetched at every return from another screen: the server's counts follow no edit of the cache. */
  onReturn?: Queries;
  /** Whether a refetch of all postpones the next one on focus. */
  stampsAll?: boolean;
};

const refetch = (queries: Queries) => Promise.all(queries.map((query) => query.refetch()));

/**
 * Once the connection is back, and with it the unsent punches: an older answer would turn the clock back. The same holds
 * for punches that an earlier run has left, which go out together with the first queries. While one of these is loading,
 * a refetch would only wait for its answer.
 */
function useRefetchOnReconnect(refetchAll: () => unknown, isLoading: boolean): void {
  const hasUnsent = AppStore.useSelector((state) => {
    const owner = CurrentSession.getOwner(state);
    return HomeHooks.queueSelector(state).some((operation) => CurrentSession.isSame(operation, owner));
  });
  const isOnline = useIsOnline();
  const isDue = useRef(hasUnsent);
  useEffect(() => {
    if (!isOnline) isDue.current = true;
    if (!isDue.current || !isOnline || hasUnsent || isLoading) return;
    isDue.current = false;
    refetchAll();
  }, [isOnline, hasUnsent, isLoading, refetchAll]);
}

/** Keeps a home fresh, and gives what a pull does. */
export function useHomeRefetch(options: Options): () => Promise<unknown> {
  const clock = useContext(HomeTabRefetchContext.context);
  const isSlowDevice = DeviceHooks.useIsSlowDevice();
  const refetchOnFocus = useLatest(() => refetch(options.onFocus));
  useRefetchWhenStale(clock, refetchOnFocus, !isSlowDevice);

  useOnReturn(() => refetch(options.onReturn ?? []));

  const refetchAll = useLatest(() => {
    if (options.stampsAll) clock.setLastRefetchDataAt(new Date());
    return refetch(options.all);
  });
  ClockHooks.useAppStateChange(refetchAll);
  // A phone that stays in front hears of no change otherwise. What asks for the day or the week is loading already.
  UpdateHooks.useDidUpdateEffect1(
    () => void refetch(options.all.filter(({ loading }) => !loading)),
    [CurrentWorkspaceHooks.useWorkspaceToday()],
  );
  useRefetchOnReconnect(
    refetchAll,
    options.all.some(({ loading }) => loading),
  );
  return refetchAll;
}
