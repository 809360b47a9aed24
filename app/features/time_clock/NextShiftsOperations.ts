import {
  NextShiftsQuery,
  type NextShiftsQueryVariables,
} from '#/features/time_clock/NextShiftsOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export { NextShiftsQuery };

export const NextShiftsNorkQuery = NorkQuery.MakeConnection({ Query: NextShiftsQuery });

/** The shifts that somebody has to clock in or out of. No date, so that the list is also found on a later day. */
export const nextShiftsVariables = (userId: string): NextShiftsQueryVariables => ({
  filter: {
    userIds: [userId],
    shiftStates: ['CONFIRMED', 'READY', 'LATE', 'ON_SHIFT', 'ON_BREAK', 'UNFINISHED'],
  },
});
