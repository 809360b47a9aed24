import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { ShiftRequestVariables } from '#/features/shift_requests/ShiftRequestsListQuery';
import { ShiftRequestsQuery } from '#/features/shift_requests/ShiftRequestsListQuery.generated';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import { CachedList } from '#/graphql/cache/CachedList';
import type { FullShiftOffer, FullShiftSwap } from '#/graphql/fragments/shifts.generated';
import type { ShiftRequestFilter } from '#/graphql/schema.generated';

export type Trade = FullShiftOffer | FullShiftSwap;

type Arguments = { filter?: ShiftRequestFilter };

function shiftsHandedOver(trade: Trade) {
  const swapped = 'shiftSwapRequests' in trade ? trade.shiftSwapRequests : [];
  const targets = swapped.filter(({ state }) => state === 'APPROVED').map(({ targetShift }) => targetShift);
  return [trade.shift, ...targets];
}

/** Takes an offer or a swap as the server has just sent it. Its row in the lists is another record with the same id. */
function follow(cache: ApolloCache, trade: Trade | null | undefined): void {
  if (!trade) return;
  const { id, state } = trade;
  cache.modify({ id: `ShiftRequest:${id}`, fields: { state: () => state } });
  CachedList.all<Arguments>(cache, 'shiftRequests', ({ filter }) => {
    const wanted = filter?.shiftRequestStates ?? [];
    return wanted.length > 0 && !wanted.some((one) => one === state);
  }).remove(id);
  if (state === 'APPROVED') ShiftLists.put(cache, shiftsHandedOver(trade));
}

/** The pending list has counted it also on a page that isn't loaded, unless it is the approver's own. */
function approved(cache: ApolloCache, trade: Trade | null | undefined, approverId: string): void {
  if (trade && trade.requester.id !== approverId)
    CachedList.of(cache, ShiftRequestsQuery, ShiftRequestVariables.pending()).remove(trade.id);
  follow(cache, trade);
}

const remove = (cache: ApolloCache, id: string) => CachedList.all(cache, 'shiftRequests').remove(id);

/** For a change whose answer doesn't hold the request: a new one, or those that end when their shift goes or changes hands. */
function useReload(): () => void {
  const client = useApolloClient();
  return () => void CachedList.reload(client, 'shiftRequests');
}

/** Keeps the cached lists of offers and swaps right, and after an approval those of shifts. */
export const ShiftRequestLists = { follow, approved, remove, useReload };
