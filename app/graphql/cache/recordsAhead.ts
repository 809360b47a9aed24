import type { OperationVariables } from '@apollo/client';
import type { NodeOf } from '#/graphql/ConnectionBuilder';
import { nodeQuery } from '#/graphql/cache/nodeQuery';
import { rootQuery, type TrackedCache } from '#/graphql/cache/TrackedCache';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';

type StoredList = { edges: { node?: { __ref: string } | null }[] };

/**
 * The records of a cached list, to be read a few at a time before a screen asks for all of them: the cache remembers each,
 * and the query finds them ready. Nothing for a list that isn't cached.
 */
export function recordsAhead<Data, Variables, Name extends keyof Data & string>(
  cache: TrackedCache,
  query: GraphQLDocument<Data, Variables>,
  variables: Variables,
  name: Name,
) {
  // As the query itself will ask: what the cache remembers goes by this document and these variables.
  const document = cache.transformDocument(query);
  const given = GraphQLVariables.withoutAbsent(variables) as OperationVariables;
  const entry = cache.describe({ query: document, variables: given });
  const key = entry?.fields.find((field) => /^\w+/.exec(field)?.[0] === name);
  const list = key && (cache.lookup(rootQuery)?.[key] as StoredList | undefined);
  const node = nodeQuery(document, name);
  if (!list || !node) return undefined;
  // No query watches the list yet, and it has to stay.
  cache.touch(entry);
  return list.edges.flatMap((edge) => {
    const id = edge.node?.__ref ?? '';
    const stored = cache.lookup(id);
    // A deleted record has left its place in the list.
    if (!stored) return [];
    return {
      stored,
      /** Nothing when the record lacks a part that the query selects. */
      read() {
        const { result, complete } = cache.diff({ query: node, id, variables: given, optimistic: true });
        type Item = NodeOf<NonNullable<Data[Name]>>;
        return complete ? GraphQLRecords.read(result as Wire<Item>) : undefined;
      },
    };
  });
}
