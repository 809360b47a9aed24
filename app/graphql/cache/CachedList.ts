import type { ApolloCache, ApolloClient, OperationVariables, Reference } from '@apollo/client';
import { rootFields } from '#/graphql/cache/rootFields';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';

type Identified = { __typename: string; id: string };
type Edge = { __typename?: string; cursor?: string; node?: Reference | null };
type Connection = { edges: readonly Edge[]; totalCount?: number; pageInfo?: { hasNextPage?: boolean } };
/** A connection, or a plain array of records. */
type Stored = Connection | readonly Reference[];
type Change = (list: Connection) => Connection;

const many = <Value>(value: Value | readonly Value[]) =>
  (Array.isArray(value) ? value : [value]) as readonly Value[];

/** Read from the reference, since the record itself may be evicted already. */
const idOf = ({ node }: Edge) => node?.__ref?.slice(node.__ref.indexOf(':') + 1);

/** A key is `shifts:{"filter":…}`, `groups({"id":…})` or only the name. */
export const argumentsOf = <Arguments>(key: string) =>
  JSON.parse(key.match(/\{.*\}/s)?.[0] ?? '{}') as Arguments;

const edgeTo = ({ __typename, id }: Identified) => ({
  __typename: `${__typename}Edge`,
  cursor: '',
  node: { __ref: `${__typename}:${id}` },
});

function withEdges(list: Connection, edges: readonly Edge[], difference: number): Connection {
  if (difference === 0) return list;
  const { totalCount } = list;
  return { ...list, edges, ...(totalCount !== undefined && { totalCount: totalCount + difference }) };
}

function apply(stored: Stored, change: Change): Stored {
  if ('edges' in stored) return change(stored);
  const before = { edges: stored.map((node) => ({ node })) };
  const after = change(before);
  return after === before ? stored : after.edges.map(({ node }) => node as Reference);
}

function editor(cache: ApolloCache, field: string, matches: (key: string) => boolean, isExact: boolean) {
  const modify = (change: Change, optimistic = false) =>
    void cache.modify({
      optimistic,
      fields: {
        [field]: (stored, { storeFieldName }) =>
          stored && matches(storeFieldName) ? apply(stored as Stored, change) : stored,
      },
    });

  return {
    /**
     * Records that the list holds already stay where they are, and are not counted twice. An optimistic change covers
     * the list with a copy until its answer comes: `alsoOptimistic` shows the records of an event in that copy too.
     */
    add(
      records: Identified | readonly Identified[],
      at: 'start' | 'end' = 'start',
      { alsoOptimistic = false } = {},
    ): void {
      const change: Change = (list) => {
        const known = new Set(list.edges.map(idOf));
        const added = many(records)
          .filter(({ id }) => !known.has(id))
          .map(edgeTo);
        const edges = at === 'start' ? [...added, ...list.edges] : [...list.edges, ...added];
        return withEdges(list, edges, added.length);
      };
      modify(change);
      if (alsoOptimistic) modify(change, true);
    },

    /** The records stay in the cache, and in other lists. */
    remove(ids: string | readonly string[]): void {
      const gone = new Set<string | undefined>(many(ids));
      modify((list) => {
        const edges = list.edges.filter((edge) => !gone.has(idOf(edge)));
        const found = list.edges.length - edges.length;
        const notLoaded = isExact ? Math.max((list.totalCount ?? 0) - list.edges.length, 0) : 0;
        return withEdges(list, edges, -found - Math.min(gone.size - found, notLoaded));
      });
    },
  };
}

/**
 * The list that a query reads with these variables; `name` picks one in a query of several. A removed record that is
 * not among the loaded ones is taken to be on a later page, and lowers `totalCount` too.
 */
function of<Data, Variables>(
  cache: ApolloCache,
  query: GraphQLDocument<Data, Variables>,
  variables?: NoInfer<Variables>,
  name?: Exclude<keyof Data, '__typename'>,
) {
  const field = rootFields(query).find(({ node }) => !name || (node.alias ?? node.name).value === name);
  if (!field) throw new Error('The query reads no such list');
  const key = field.getKey(cache, variables as OperationVariables | undefined);
  return editor(cache, field.node.name.value, (other) => other === key, true);
}

/**
 * Every cached list of a field of the schema, or those whose arguments (without the paging ones) pass `where`.
 * `totalCount` is lowered only in the lists in which a removed record is found.
 */
function all<Arguments = unknown>(cache: ApolloCache, field: string, where?: (args: Arguments) => boolean) {
  return editor(cache, field, (key) => !where || where(argumentsOf(key)), false);
}

/**
 * For a change that the client can't follow by itself. The lists of a field that are on a screen are refetched, and
 * show what they have until then. The others are dropped, so that nobody opens an outdated one. `where`
 * picks only some of the lists, by their arguments; with `keepsHidden` none is dropped.
 */
async function reload<Arguments>(
  client: ApolloClient,
  field: string,
  where?: (args: Arguments) => boolean,
  { keepsHidden = false } = {},
): Promise<void> {
  const isMeant = (key: string) => !where || where(argumentsOf(key));
  const shown = [...client.getObservableQueries('active')].flatMap((watched) =>
    rootFields(watched.query)
      .filter(({ node }) => node.name.value === field)
      .map(({ getKey }) => ({ watched, key: getKey(client.cache, watched.variables) }))
      .filter(({ key }) => isMeant(key)),
  );
  const keys = new Set(shown.map(({ key }) => key));
  client.cache.modify({
    fields: {
      [field]: (stored, { storeFieldName, DELETE }) =>
        keepsHidden || keys.has(storeFieldName) || !isMeant(storeFieldName) ? stored : DELETE,
    },
  });
  // A failure shows in the query's own `error`.
  await Promise.allSettled([...new Set(shown.map(({ watched }) => watched))].map((one) => one.refetch()));
}

/**
 * Adds to and removes from cached lists without rewriting them, and keeps `totalCount` right. A list that was never
 * loaded is left alone. An added record must be in the cache with the fields that the list selects, as the result of
 * a mutation and the record of an event are.
 *
 *     update: (cache, data) => CachedList.of(cache, UsersQuery, { filter }).add(data.createUser.result, 'end')
 *     update: (cache, _, { input }) => CachedList.all(cache, 'shifts').remove(input.shiftId)
 */
export const CachedList = { of, all, reload };
