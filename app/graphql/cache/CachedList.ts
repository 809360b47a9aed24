import type { ApolloCache, ApolloClient, InMemoryCache, OperationVariables, Reference } from '@apollo/client';
import { getDefaultValues, getOperationDefinition } from '@apollo/client/utilities/internal';
import type { DocumentNode, FieldNode } from 'graphql';
import { rootFields } from '#/graphql/cache/rootFields';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';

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

const keyOf = (cache: ApolloCache, query: DocumentNode, field: FieldNode, variables: unknown) =>
  (cache as InMemoryCache).policies.getStoreFieldName({
    typename: 'Query',
    fieldName: field.name.value,
    field,
    variables: {
      ...getDefaultValues(getOperationDefinition(query)),
      ...(GraphQLVariables.withoutAbsent(variables ?? {}) as OperationVariables),
    },
  });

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
  const field = rootFields(query).find((one) =>
    name ? (one.alias ?? one.name).value === name : one.name.value !== '__typename',
  );
  if (!field) throw new Error('The query reads no such list');
  const key = keyOf(cache, query, field, variables);
  return editor(cache, field.name.value, (other) => other === key, true);
}

/**
 * Every cached list of a field of the schema, or those whose arguments (without the paging ones) pass `where`.
 * `totalCount` is lowered only in the lists in which a removed record is found.
 */
function all<Arguments = unknown>(cache: ApolloCache, field: string, where?: (args: Arguments) => boolean) {
  return editor(cache, field, (key) => !where || where(argumentsOf(key)), false);
}

/**
 * For records that are new or have changed: they take their place in every cached connection of a field to which they
 * belong, and leave the others. The lists ascend by `orderBy`, a field that is a text on the wire.
 */
function place<Arguments, Item extends Identified>(
  cache: ApolloCache,
  field: string,
  records: readonly Item[],
  { belongs, orderBy }: { belongs: (args: Arguments, record: Item) => boolean; orderBy: keyof Item & string },
): void {
  if (records.length === 0) return;
  const changed = new Set<string | undefined>(records.map(({ id }) => id));
  cache.modify({
    fields: {
      [field](stored, { storeFieldName, readField }) {
        const list = stored as Connection | null;
        if (!list) return stored;
        const args = argumentsOf<Arguments>(storeFieldName);
        const staying = new Map(records.filter((one) => belongs(args, one)).map((one) => [one.id, one]));
        const kept = list.edges.filter((edge) => !changed.has(idOf(edge)) || staying.has(idOf(edge) ?? ''));
        if (staying.size === 0) return withEdges(list, kept, kept.length - list.edges.length);

        const known = new Set(kept.map(idOf));
        const added = [...staying.values()].filter(({ id }) => !known.has(id)).map(edgeTo);
        const rank = (edge: Edge | undefined) => (edge?.node && readField<string>(orderBy, edge.node)) || '';
        // What lies beyond the loaded pages comes with its page.
        const last = list.pageInfo?.hasNextPage ? rank(kept.at(-1)) : undefined;
        const edges = [...kept, ...added.filter((edge) => last === undefined || rank(edge) <= last)]
          .map((edge) => ({ edge, at: rank(edge) }))
          .sort((one, other) => (one.at < other.at ? -1 : Number(one.at > other.at)))
          .map(({ edge }) => edge);
        const difference = kept.length + added.length - list.edges.length;
        const isSame = difference === 0 && edges.every((edge, index) => edge === list.edges[index]);
        return isSame ? list : { ...withEdges(list, edges, difference), edges };
      },
    },
  });
}

/** One cached connection, as far as it is loaded. */
export type LoadedList<Arguments> = {
  args: Arguments;
  ids: readonly string[];
  hasNextPage: boolean;
  /** A field of a listed record that is a text on the wire. */
  read: (id: string, field: string) => string;
};

/**
 * For rules of one's own about every cached connection of a field. `change` gives the ids that the list is to hold and
 * by how much its `totalCount` changes, or nothing to leave it alone.
 */
function edit<Arguments>(
  cache: ApolloCache,
  field: string,
  __typename: string,
  change: (list: LoadedList<Arguments>) => { ids: readonly string[]; difference: number } | undefined,
): void {
  cache.modify({
    fields: {
      [field](stored, { storeFieldName, readField }) {
        const list = stored as Connection | null;
        if (!list) return stored;
        const changed = change({
          args: argumentsOf<Arguments>(storeFieldName),
          ids: list.edges.flatMap((edge) => idOf(edge) ?? []),
          hasNextPage: list.pageInfo?.hasNextPage ?? false,
          read: (id, name) => readField<string>(name, edgeTo({ __typename, id }).node) ?? '',
        });
        if (!changed) return stored;
        // Without cursors the next page joins at the end, wherever the former last record stands now.
        const kept = new Map(list.edges.filter(({ cursor }) => !cursor).map((edge) => [idOf(edge), edge]));
        const edges = changed.ids.map((id) => kept.get(id) ?? edgeTo({ __typename, id }));
        if (list.totalCount === undefined) return { ...list, edges };
        return { ...list, edges, totalCount: Math.max(list.totalCount + changed.difference, edges.length) };
      },
    },
  });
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
      .filter(({ name }) => name.value === field)
      .map((node) => ({ watched, key: keyOf(client.cache, watched.query, node, watched.variables) }))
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
export const CachedList = { of, all, place, edit, reload };
