// biome-ignore-all lint/correctness/noComponentHookFactories: accessors are made once, when their module loads
import { type ErrorLike, NetworkStatus, type OperationVariables } from '@apollo/client';
import { useCallback, useMemo, useRef, useState } from 'react';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';
import { NorkSubscription } from '#/graphql/NorkSubscription';
import { QueryBuilder, type RootField } from '#/graphql/QueryBuilder';
import { safely } from '#/graphql/safely';
import {
  type QueryArguments,
  type QueryOptions,
  type QueryResult,
  type QueryStatus,
  WatchedQuery,
} from '#/graphql/WatchedQuery';

export type PageState = { hasNextPage: boolean; endCursor: string | null };

export type ConnectionRecord = {
  pageInfo?: PageState;
  edges: readonly ({ node: unknown } | null)[] | null;
};

export type NodeOf<Connection> = Connection extends { edges: infer Edges }
  ? NonNullable<Extract<NonNullable<NonNullable<Edges>[number & keyof NonNullable<Edges>]>, object>> extends {
      node: infer Node;
    }
    ? NonNullable<Node>
    : never
  : never;

export type SubscribeToMore<Data> = <Event, Variables>(options: {
  document: GraphQLDocument<Event, Variables>;
  variables: Variables;
  /** The query's data as they are to be after the event. */
  updateQuery?: (data: Data, event: Event) => Data;
  onError?: (error: ErrorLike) => void;
}) => () => void;

type ListStatus<Data> = QueryStatus & {
  result: QueryResult<Data>;
  /** The next page is on its way. */
  fetchingMore: boolean;
  hasNextPage: boolean;
  /** The next page could not be loaded. `fetchMore` tries again. */
  fetchMoreFailed: boolean;
};

type Getter<Data, Connection> = (data: Data | undefined) => Connection | null | undefined;
type Page = PageState | undefined;
type PageRule<Variables> = (pages: Page[], variables: Variables) => Variables | undefined;

/** `Items` holds the lists: `items`, or `items1`, `items2` and so on. */
export type ConnectionHookResult<Data, Items> = ListStatus<Data> &
  Items & {
    /** Asks for the next page, if there is one. */
    fetchMore: () => void;
    /** Follows events while the screen is open. What was not told is read when the subscription begins. */
    subscribeToMore: SubscribeToMore<Data>;
  };

type LazyConnectionHookResult<Data, Variables, Items> = ListStatus<Data> &
  Items & {
    executeQuery: (variables: Variables) => void;
    fetchMore: (variables: Variables) => void;
  };

function toNodes(connection: ConnectionRecord | null | undefined): unknown[] {
  const edges = connection?.edges;
  if (!Array.isArray(edges)) return [];
  return edges.flatMap((edge) => edge?.node ?? []);
}

function make<Data, Variables, Items extends object>(
  Query: GraphQLDocument<Data, Variables>,
  getters: Getter<Data, ConnectionRecord>[],
  makeFetchMoreVariables: PageRule<Variables>,
) {
  const names = getters.map((_, index) => (getters.length === 1 ? 'items' : `items${index + 1}`));

  function useLists(variables: Variables | undefined, options?: QueryOptions) {
    const watched = WatchedQuery.use(Query, variables, options);
    const { data, query, networkStatus, firstLoad, status, result } = watched;
    const lists = useMemo(
      () => Object.fromEntries(getters.map((get, index) => [names[index], toNodes(get(data))])),
      [data],
    ) as Items;

    const getNextPage = useCallback(
      (current: Variables) => {
        const connections = getters.map((get) => get(data));
        if (connections.every((connection) => !connection)) return undefined;
        const pages = connections.map((connection) => connection?.pageInfo);
        const next = makeFetchMoreVariables(pages, current);
        return next && (GraphQLVariables.withoutAbsent(next) as OperationVariables);
      },
      [data],
    );

    // Pages are known by their variables, so that nothing carries over to another list or another page.
    const pageOnItsWay = useRef<string>(undefined);
    const [failedPage, setFailedPage] = useState<string>();
    const fetchPage = query.fetchMore;
    const fetchMore = useCallback(
      async (current: Variables) => {
        const next = getNextPage(current);
        const page = JSON.stringify(next);
        if (!next || page === pageOnItsWay.current) return;
        pageOnItsWay.current = page;
        setFailedPage(undefined);
        // The list stays as it is when the page can't be had.
        await fetchPage({ variables: next }).catch(() => setFailedPage(page));
        if (pageOnItsWay.current === page) pageOnItsWay.current = undefined;
      },
      [getNextPage, fetchPage],
    );
    const next = getNextPage((variables ?? {}) as Variables);
    return {
      query,
      fetchMore,
      shown: {
        result,
        ...lists,
        ...status,
        initialLoading: firstLoad,
        fetchingMore: networkStatus === NetworkStatus.fetchMore,
        hasNextPage: next !== undefined,
        fetchMoreFailed: failedPage !== undefined && failedPage === JSON.stringify(next),
      },
    };
  }

  function usePages(...[variables, options]: QueryArguments<Variables>): ConnectionHookResult<Data, Items> {
    const { query, fetchMore, shown } = useLists(variables, options);
    const current = useRef(variables);
    current.current = variables;

    const { subscribeToMore: subscribe, refetch } = query;
    const read = useCallback(() => void refetch().catch(() => undefined), [refetch]);
    const catchUp = NorkSubscription.useCatchUp(read, shown.loading);
    const isReading = useRef(false);
    isReading.current = shown.loading && !shown.fetchingMore;

    const subscribeToMore: SubscribeToMore<Data> = useCallback(
      ({ document, variables: eventVariables, updateQuery, onError = logError }) => {
        return subscribe({
          document: document as GraphQLDocument<unknown, OperationVariables>,
          variables: GraphQLVariables.withoutAbsent(eventVariables) as OperationVariables,
          context: NorkSubscription.makeContext(catchUp),
          onError,
          updateQuery(previous, { subscriptionData, complete }) {
            // The answer on its way may be older than the event, and would take it off the list again.
            if (isReading.current) catchUp();
            if (!updateQuery || !complete) return undefined;
            const before = GraphQLRecords.read(previous as Wire<Data>);
            const event = GraphQLRecords.read(subscriptionData.data) as never;
            const after = safely(() => updateQuery(before, event));
            return after === undefined || after === before ? undefined : GraphQLRecords.write(after);
          },
        });
      },
      [subscribe, catchUp],
    );
    return {
      ...shown,
      fetchMore: useCallback(() => void fetchMore((current.current ?? {}) as Variables), [fetchMore]),
      subscribeToMore,
    };
  }

  function useLazy(options?: Omit<QueryOptions, 'skip'>): LazyConnectionHookResult<Data, Variables, Items> {
    const [run, setRun] = useState<{ variables: Variables }>();
    const { fetchMore, shown } = useLists(run?.variables, { ...options, skip: !run });
    return {
      executeQuery: useCallback((variables: Variables) => setRun({ variables }), []),
      ...shown,
      initialLoading: run !== undefined && shown.initialLoading,
      refetch: run ? shown.refetch : doNothing,
      fetchMore: run ? fetchMore : doNothing,
    };
  }

  return { Query, use: usePages, useLazy };
}

/** A subscription that fails changes nothing on the screen. */
const logError = (error: ErrorLike) => console.log('Subscription error', error.message);

async function doNothing() {}

/** The rule of every list with one connection: the same variables from the last cursor on, or nothing after the last page. */
function nextPage<Variables>(page: PageState | undefined, variables: Variables): Variables | undefined {
  return page?.hasNextPage ? { ...variables, after: page.endCursor ?? undefined } : undefined;
}

/**
 * An accessor for a list that comes in pages.
 *
 *     export const UsersNorkQuery = NorkQuery.MakeConnection({ Query: UsersQuery });
 *     const { items: users, fetchMore, fetchingMore } = UsersNorkQuery.use({ filter });
 */
function MakeConnection<
  Data,
  Variables,
  Connection extends ConnectionRecord = Extract<RootField<Data>, ConnectionRecord>,
>(config: {
  Query: GraphQLDocument<Data, Variables>;
  /** The answer's only field, unless given. */
  getQueryResult?: Getter<Data, Connection>;
  /** The next page after `endCursor`, unless given. A list that shows only its first page gives `() => undefined`. */
  makeFetchMoreVariables?: (
    pageInfo: PageState,
    variables: NoInfer<Variables>,
  ) => NoInfer<Variables> | undefined;
}) {
  const next = config.makeFetchMoreVariables ?? nextPage;
  return make<Data, Variables, { items: NodeOf<Connection>[] }>(
    config.Query,
    [config.getQueryResult ?? (QueryBuilder.getRootField as Getter<Data, Connection>)],
    ([page], variables) => page && next(page, variables),
  );
}

type Items2<A, B> = { items1: NodeOf<A>[]; items2: NodeOf<B>[] };
type Items3<A, B, C> = Items2<A, B> & { items3: NodeOf<C>[] };
type Items4<A, B, C, D> = Items3<A, B, C> & { items4: NodeOf<D>[] };
type Config2<Data, Variables, A, B> = {
  Query: GraphQLDocument<Data, Variables>;
  getQueryResult1: Getter<Data, A>;
  getQueryResult2: Getter<Data, B>;
};
type Config3<Data, Variables, A, B, C> = Config2<Data, Variables, A, B> & {
  getQueryResult3: Getter<Data, C>;
};
type Config4<Data, Variables, A, B, C, D> = Config3<Data, Variables, A, B, C> & {
  getQueryResult4: Getter<Data, D>;
};
/** The rule for the next page decides about all lists: they come in one request. */
type Rule<Pages extends Page[], Variables> = {
  makeFetchMoreVariables: (
    ...pagesAndVariables: [...Pages, NoInfer<Variables>]
  ) => NoInfer<Variables> | undefined;
};
type Any = ConnectionRecord;

function MakeConnection2<Data, Variables, A extends Any, B extends Any>(
  config: Config2<Data, Variables, A, B> & Rule<[Page, Page], Variables>,
) {
  return make<Data, Variables, Items2<A, B>>(
    config.Query,
    [config.getQueryResult1, config.getQueryResult2],
    ([page1, page2], variables) => config.makeFetchMoreVariables(page1, page2, variables),
  );
}

function MakeConnection3<Data, Variables, A extends Any, B extends Any, C extends Any>(
  config: Config3<Data, Variables, A, B, C> & Rule<[Page, Page, Page], Variables>,
) {
  return make<Data, Variables, Items3<A, B, C>>(
    config.Query,
    [config.getQueryResult1, config.getQueryResult2, config.getQueryResult3],
    ([page1, page2, page3], variables) => config.makeFetchMoreVariables(page1, page2, page3, variables),
  );
}

function MakeConnection4<Data, Variables, A extends Any, B extends Any, C extends Any, D extends Any>(
  config: Config4<Data, Variables, A, B, C, D> & Rule<[Page, Page, Page, Page], Variables>,
) {
  return make<Data, Variables, Items4<A, B, C, D>>(
    config.Query,
    [config.getQueryResult1, config.getQueryResult2, config.getQueryResult3, config.getQueryResult4],
    ([page1, page2, page3, page4], variables) =>
      config.makeFetchMoreVariables(page1, page2, page3, page4, variables),
  );
}

export const ConnectionBuilder = {
  nextPage,
  MakeConnection,
  MakeConnection2,
  MakeConnection3,
  MakeConnection4,
};
