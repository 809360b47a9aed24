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
 */
export function useNextShifts(isStale: boolean) {
  const { id } = CurrentUserHooks.useCurrentUser();
  const { items, refetch } = NextShiftsNorkQuery.use({ filter: { userIds: [id], shiftStates } });
  useEffect(() => {
    if (isStale) void refetch();
  }, [isStale, refetch]);
  return items;
}
