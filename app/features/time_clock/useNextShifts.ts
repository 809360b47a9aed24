import { useEffect } from 'react';
import { NextShiftsQuery } from '#/features/time_clock/NextShiftsOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';
import type { ShiftState } from '#/graphql/schema.generated';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

const NextShiftsNorkQuery = NorkQuery.MakeConnection({ Query: NextShiftsQuery });

const shiftStates: ShiftState[] = ['CONFIRMED', 'READY', 'LATE', 'ON_SHIFT', 'ON_BREAK', 'UNFINISHED'];

/**
 * Prefetches the next shifts that the person has to clock in or out of, with all that their pages need offline. The
 * variables hold no date, so the cached list is also found on a later day. It reloads whenever `isStale` turns on.
 * Reading them from the cache takes long, so they are given only while `isNeeded`.
 */
export function useNextShifts(isStale: boolean, isNeeded: boolean) {
  const { id } = CurrentUserHooks.useCurrentUser();
  const variables = { filter: { userIds: [id], shiftStates } };
  const { refetch } = NextShiftsNorkQuery.use(variables, { fetchPolicy: 'network-only' });
  const { items } = NextShiftsNorkQuery.use(variables, { fetchPolicy: 'cache-only', skip: !isNeeded });
  useEffect(() => {
    if (isStale) void refetch();
  }, [isStale, refetch]);
  return items;
}
