import { useFragment } from '@apollo/client/react';
import { ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import { FullShift } from '#/graphql/fragments/shifts.generated';
import { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { TimeCardOperations } from '#/graphql/offline/TimeCardOperations';
import type { QueryHookResult } from '#/graphql/QueryBuilder';

/** Follows the cached record, waiting punches included. */
function useCached<Item>(fragment: GraphQLDocument<Item>, __typename: string, id: string): Item | undefined {
  const from = { __typename, id };
  const { complete, data } = useFragment({ fragment, fragmentName: `Full${__typename}`, from });
  return complete ? GraphQLRecords.read(data as Wire<Item>) : undefined;
}

/** Until the query has an answer of its own. */
const orCached = <Data, Item>(query: QueryHookResult<Data, Item>, cached: Item | undefined, skip: boolean) =>
  cached && (skip || query.result.data === undefined)
    ? { ...query, item: cached, failed: false, initialLoading: false }
    : query;

function useTimeCard(id: string, { refreshes = false } = {}) {
  const cached = useCached(FullTimeCard, 'TimeCard', id);
  const skip = !refreshes && cached !== undefined;
  return orCached(TimeCardOperations.TimeCardNorkQuery.use({ id }, { skip }), cached, skip);
}

function useShift(id: string, { refreshes = false } = {}) {
  const cached = useCached(FullShift, 'Shift', id);
  const skip = !refreshes && cached !== undefined;
  return orCached(ShiftNorkQuery.use({ id }, { skip }), cached, skip);
}

/**
 * Queries that also work without a connection when their record came into the cache on another way, as part of a
 * shift or a list. The server is asked only for what is missing, or with `refreshes`.
 */
export const CachedQueries = { useTimeCard, useShift };
