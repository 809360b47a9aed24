import type { ApolloCache } from '@apollo/client';
import {
  NextShiftsQuery,
  type NextShiftsQueryVariables,
} from '#/features/time_clock/NextShiftsOperations.generated';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { NorkQuery } from '#/graphql/NorkQuery';

export { NextShiftsQuery };

export const NextShiftsNorkQuery = NorkQuery.MakeConnection({ Query: NextShiftsQuery });

/**
 * The shifts that somebody has to clock in or out of, or may work on the clock of another without having confirmed them.
 * No date, so that the list is also found on a later day.
 */
export const nextShiftsVariables = (userId: string): NextShiftsQueryVariables => ({
  filter: {
    userIds: [userId],
    shiftStates: ['ASSIGNED', 'CONFIRMED', 'READY', 'LATE', 'ON_SHIFT', 'ON_BREAK', 'UNFINISHED'],
  },
});

/** Those that somebody has to clock in or out of, as the cache has them. First they would have to confirm the others. */
export const readAcceptedShifts = (cache: ApolloCache, userId: string) =>
  (CacheRecords.readQuery(cache, NextShiftsQuery, nextShiftsVariables(userId))?.shifts.edges ?? [])
    .flatMap((edge) => edge?.node ?? [])
    .filter(({ state }) => state !== 'ASSIGNED');
