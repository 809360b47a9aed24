import { ShiftRequestsQuery } from '#/features/shift_requests/ShiftRequestsListQuery.generated';
import { NorkQuery } from '#/graphql/NorkQuery';
import type { ShiftRequestFilter } from '#/graphql/schema.generated';

type Variables = { filter: ShiftRequestFilter };

export const ShiftRequestsNorkQuery = NorkQuery.MakeConnection({ Query: ShiftRequestsQuery });

const pending = (): Variables => ({
  filter: { shiftRequestStates: ['PENDING', 'ACCEPTED'], excludeSelfCreated: true },
});

const all = () => ({});

const ownPending = (userId: string): Variables => ({
  filter: { shiftRequestStates: ['PENDING', 'ACCEPTED'], creatorIds: [userId] },
});

const own = (userId: string): Variables => ({ filter: { creatorIds: [userId] } });

/** The variables of the lists of offers and swaps. The Pending tab and the count in the menu share `pending()`. */
export const ShiftRequestVariables = { pending, all, ownPending, own };
