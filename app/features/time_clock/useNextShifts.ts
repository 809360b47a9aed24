import { useEffect } from 'react';
import { NextShiftsNorkQuery, nextShiftsVariables } from '#/features/time_clock/NextShiftsOperations';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/**
 * Prefetches the next shifts of the person, with all that their pages need offline. It reloads whenever `isStale` turns on.
 * Reading them from the cache takes long, so they are given only while `isNeeded`.
 */
export function useNextShifts(isStale: boolean, isNeeded: boolean) {
  const { id } = CurrentUserHooks.useCurrentUser();
  const variables = nextShiftsVariables(id);
  const { refetch } = NextShiftsNorkQuery.use(variables, { fetchPolicy: 'network-only' });
  const { items } = NextShiftsNorkQuery.use(variables, { fetchPolicy: 'cache-only', skip: !isNeeded });
  useEffect(() => {
    if (isStale) void refetch();
  }, [isStale, refetch]);
  return items;
}
