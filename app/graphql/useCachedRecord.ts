import { useFragment } from '@apollo/client/react';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import type { QueryHookResult } from '#/graphql/QueryBuilder';
import type { QueryOptions } from '#/graphql/WatchedQuery';

export type CachedRecordOptions = {
  /** Asks the server also for what is cached. */
  refreshes?: boolean;
};

type Config<Data, Item> = {
  query: { use: (variables: { id: string }, options?: QueryOptions) => QueryHookResult<Data, Item> };
  fragment: GraphQLDocument<Item>;
  fragmentName: string;
  __typename: string;
};

/**
 * Watches one record, with its waiting punches. It also works without a connection when the record came into the cache
 * on another way, as part of a list or of another record: the server is asked only for what is missing.
 */
export function useCachedRecord<Data, Item>(
  { query, fragment, fragmentName, __typename }: Config<Data, Item>,
  id: string | undefined,
  { refreshes = false }: CachedRecordOptions = {},
): QueryHookResult<Data, Item> {
  const from = { __typename, id: id ?? '' };
  // The cache memoises what it reads by the variables: with the same ones the query below reuses it.
  const { complete, data } = useFragment({ fragment, fragmentName, from, variables: { id: from.id } });
  const skip = id === undefined || (complete && !refreshes);
  const asked = query.use({ id: from.id }, { skip });
  if (!complete || (!skip && asked.result.data !== undefined)) return asked;
  const item = GraphQLRecords.read(data as Wire<Item>);
  return { ...asked, item, failed: false, initialLoading: false };
}
