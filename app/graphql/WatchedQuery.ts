import {
  type ErrorLike,
  NetworkStatus,
  type OperationVariables,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';

export type QueryOptions = {
  /** Without one the screen shows what is cached at once and asks the server too. */
  fetchPolicy?: WatchQueryFetchPolicy;
  /** Asks nothing while true. */
  skip?: boolean;
  pollInterval?: number;
  /** Takes its turn among the mutations of this key, so that a slow answer can't undo one of them. */
  context?: { serializationKey: string };
};

/** What every query tells a screen. `QueryView` draws the spinner and the failure from it. */
export type QueryStatus = {
  /** The client's error. Cached data may stand beside it. */
  error: ErrorLike | undefined;
  loading: boolean;
  /** The first load runs. A list may show from the cache meanwhile: `isAwaited` tells whether there is nothing yet. */
  initialLoading: boolean;
  /** There is nothing to show because it could not be loaded: this says nothing about what exists. */
  failed: boolean;
  /** A refetch that the screen asked for runs. */
  refetching: boolean;
  refetch: () => Promise<void>;
};

export type QueryResult<Data> = {
  data: Data | undefined;
  error: ErrorLike | undefined;
  loading: boolean;
  networkStatus: NetworkStatus;
};

/** Variables first; they may be left out when the operation needs none. */
export type QueryArguments<Variables> =
  Record<string, never> extends Variables
    ? [variables?: Variables, options?: QueryOptions]
    : [variables: Variables, options?: QueryOptions];

/** A query that a screen watches, with its data read into records. */
function useWatchedQuery<Data, Variables>(
  document: GraphQLDocument<Data, Variables>,
  variables: Variables | undefined,
  options: QueryOptions = {},
) {
  const query = useQuery(document as GraphQLDocument<Data, OperationVariables>, {
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
    // A refetch is written as any other answer: the cache's policies see what was known before.
    refetchWritePolicy: 'merge',
    ...options,
    variables: GraphQLVariables.withoutAbsent(variables ?? {}) as OperationVariables,
  });
  const [refetches, setRefetches] = useState(0);
  const { refetch: refetchQuery, error } = query;
  // A query that is skipped while its request is in flight would stay loading.
  const loading = !options.skip && query.loading;
  const networkStatus = options.skip && query.loading ? NetworkStatus.ready : query.networkStatus;

  const refetch = useCallback(async () => {
    setRefetches((count) => count + 1);
    // What the client records for a failure shows in `error`.
    await refetchQuery().catch(() => undefined);
    setRefetches((count) => count - 1);
  }, [refetchQuery]);

  const data = GraphQLRecords.read(query.data as Wire<Data> | undefined);
  const firstLoad = networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables;
  return {
    query,
    data,
    result: { data, error, loading, networkStatus } satisfies QueryResult<Data>,
    networkStatus,
    firstLoad,
    status: {
      error,
      loading,
      // A new attempt after a failure still has nothing to show.
      failed: !options.skip && data === undefined && !firstLoad,
      refetching: refetches > 0,
      refetch,
    },
  };
}

export const WatchedQuery = { use: useWatchedQuery };
