import {
  TimeCardsQuery,
  type TimeCardsQueryVariables,
} from '#/features/time_clock/TimeCardsOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export { TimeCardsQuery };

export const TimeCardsNorkQuery = NorkQuery.MakeConnection({ Query: TimeCardsQuery });

/** The time cards that a person has not finished yet. */
export const openTimeCardsVariables = (userId: string): TimeCardsQueryVariables => ({
  filter: { userIds: [userId], timeCardStates: ['READY', 'CLOCKED_IN', 'CLOCKED_OUT'] },
});
