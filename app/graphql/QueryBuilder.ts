// biome-ignore-all lint/correctness/noComponentHookFactories: accessors are made once, when their module loads
import { NetworkStatus } from '@apollo/client';
import { useCallback, useMemo, useState } from 'react';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import {
  type QueryArguments,
  type QueryOptions,
  type QueryResult,
  type QueryStatus,
  WatchedQuery,
} from '#/graphql/WatchedQuery';

/** The field of an answer that a query or mutation asks for. */
export type RootField<Data> = Data[Exclude<keyof Data, '__typename'>];

export type QueryHookResult<Data, Item> = QueryStatus & {
  result: QueryResult<Data>;
  item: Item | undefined;
};

type LazyQueryHookResult<Data, Variables, Item> = QueryHookResult<Data, Item> & {
  /** Runs the query with these variables. Nothing is asked before. */
  executeQuery: (variables: Variables) => void;
};

/** The value of an answer's only field. */
function getRootField<Data>(data: Data | undefined) {
  const name = Object.keys(data ?? {}).find((field) => field !== '__typename');
  return name === undefined ? undefined : (data as Record<string, unknown>)[name];
}

/**
 * An accessor for the one record that a query asks for.
 *
 *     export const ShiftNorkQuery = NorkQuery.Make({ Query: ShiftQuery });
 *     const { item: shift, failed, refetch } = ShiftNorkQuery.use({ id });
 */
function Make<Data, Variables, Item = NonNullable<RootField<Data>>>(config: {
  Query: GraphQLDocument<Data, Variables>;
  /** The answer's only field, unless given. */
  getItem?: (data: Data | undefined) => Item | null | undefined;
}) {
  const { Query } = config;
  const getItem = config.getItem ?? (getRootField as (data: Data | undefined) => Item | null | undefined);

  function useItem(variables: Variables | undefined, options?: QueryOptions) {
    const watched = WatchedQuery.use(Query, variables, options);
    const { data } = watched;
    const item = useMemo(() => getItem(data) ?? undefined, [data]);
    return { ...watched, item };
  }

  function useOne(...[variables, options]: QueryArguments<Variables>): QueryHookResult<Data, Item> {
    const { status, result, item, networkStatus } = useItem(variables, options);
    return {
      result,
      item,
      ...status,
      initialLoading: networkStatus === NetworkStatus.loading && item === undefined,
    };
  }

  function useLazy(options?: Omit<QueryOptions, 'skip'>): LazyQueryHookResult<Data, Variables, Item> {
    const [run, setRun] = useState<{ variables: Variables }>();
    const { status, result, item, firstLoad } = useItem(run?.variables, { ...options, skip: !run });
    const executeQuery = useCallback((variables: Variables) => setRun({ variables }), []);
    return {
      executeQuery,
      result,
      item,
      ...status,
      refetch: run ? status.refetch : doNothing,
      initialLoading: run !== undefined && firstLoad && item === undefined,
    };
  }

  return { Query, use: useOne, useLazy };
}

async function doNothing() {}

export const QueryBuilder = { Make, getRootField };
