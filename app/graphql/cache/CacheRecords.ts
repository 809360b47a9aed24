import type { ApolloCache, OperationVariables } from '@apollo/client';
import { Kind } from 'graphql';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';

type Identified = { __typename?: string; id: string };

const wireVariables = (variables: unknown) =>
  GraphQLVariables.withoutAbsent(variables ?? {}) as OperationVariables;

/** The cached answer to a query with exactly these variables, or undefined when it isn't there whole. */
function readQuery<Data, Variables>(
  cache: ApolloCache,
  query: GraphQLDocument<Data, Variables>,
  variables?: Variables,
): Data | undefined {
  const data = cache.readQuery<Wire<Data>>({ query, variables: wireVariables(variables) }, true);
  return GraphQLRecords.read((data ?? undefined) as Wire<Data> | undefined);
}

/** Every screen that watches the query draws again. */
function writeQuery<Data, Variables>(
  cache: ApolloCache,
  query: GraphQLDocument<Data, Variables>,
  variables: Variables | undefined,
  data: Data,
): void {
  cache.writeQuery({ query, variables: wireVariables(variables), data: GraphQLRecords.write(data) });
}

/** Reads where it writes: what only shows until the server has answered must not become what the server told. */
function inOneLayer(cache: ApolloCache, update: () => void): void {
  cache.batch({ optimistic: false, update });
}

/** Changes a cached answer. Does nothing when it was never loaded, or when `change` gives nothing. */
function updateQuery<Data, Variables>(
  cache: ApolloCache,
  query: GraphQLDocument<Data, Variables>,
  variables: Variables | undefined,
  change: (data: Data) => Data | undefined,
): void {
  inOneLayer(cache, () => {
    const before = readQuery(cache, query, variables);
    const after = before && change(before);
    if (after !== undefined && after !== before) writeQuery(cache, query, variables, after);
  });
}

/** A document holds its own definition first, and then those that it spreads. */
function describe(fragment: GraphQLDocument<unknown>) {
  const [own] = fragment.definitions;
  if (own?.kind !== Kind.FRAGMENT_DEFINITION) throw new Error('This is no fragment');
  return { fragmentName: own.name.value, typeName: own.typeCondition.name.value };
}

/** The cached record of a fragment, or undefined when the cache doesn't hold it whole. */
function readFragment<Record>(
  cache: ApolloCache,
  fragment: GraphQLDocument<Record>,
  id: string,
  { optimistic = true } = {},
): Record | undefined {
  const { fragmentName, typeName } = describe(fragment);
  const options = { fragment, fragmentName, id: `${typeName}:${id}` };
  const data = cache.readFragment<Wire<Record>>(options, optimistic);
  return GraphQLRecords.read((data ?? undefined) as Wire<Record> | undefined);
}

function writeFragment<Record extends Identified>(
  cache: ApolloCache,
  fragment: GraphQLDocument<Record>,
  record: Record,
): void {
  const { fragmentName, typeName } = describe(fragment);
  const data = GraphQLRecords.write(record);
  cache.writeFragment({ fragment, fragmentName, id: `${typeName}:${record.id}`, data });
}

/** Changes a cached record, and with it every screen and list that shows it. */
function updateFragment<Record extends Identified>(
  cache: ApolloCache,
  fragment: GraphQLDocument<Record>,
  id: string,
  change: (record: Record) => Record | undefined,
): void {
  inOneLayer(cache, () => {
    const before = readFragment(cache, fragment, id);
    const after = before && change(before);
    if (after !== undefined && after !== before) writeFragment(cache, fragment, after);
  });
}

/** Takes a deleted record out of the cache, and so out of every list. */
function remove(cache: ApolloCache, typeName: string, id: string): void {
  cache.evict({ id: `${typeName}:${id}` });
}

/**
 * The cache in records, for the `update` of a mutation and for screens that need what is cached already. Inside
 * an `update` use the cache that it is given.
 */
export const CacheRecords = {
  readQuery,
  writeQuery,
  updateQuery,
  describe,
  readFragment,
  writeFragment,
  updateFragment,
  remove,
};
