/*
 * Makes the `edges { node { … } }` selection of a list field the root selection of a new query,
 * which can then be read against a single record.
 */
import { type DocumentNode, type FieldNode, Kind, OperationTypeNode, type SelectionSetNode } from 'graphql';
import { rootFields } from '#/graphql/cache/rootFields';

const known = new WeakMap<DocumentNode, Map<string, DocumentNode | undefined>>();

/**
 * Finds only a field that stands in the set itself, not one that a fragment brings.
 */
const find = (set: SelectionSetNode | undefined, name: string) =>
  set?.selections.find((one): one is FieldNode => one.kind === Kind.FIELD && one.name.value === name)
    ?.selectionSet;

function make(query: DocumentNode, list: string): DocumentNode | undefined {
  const field = rootFields(query).find(({ node }) => node.name.value === list);
  const selectionSet = find(find(field?.node.selectionSet, 'edges'), 'node');
  if (!selectionSet) return undefined;
  // The node's selection may spread fragments, so their definitions come along.
  const fragments = query.definitions.filter(({ kind }) => kind === Kind.FRAGMENT_DEFINITION);
  const operation = OperationTypeNode.QUERY;
  return {
    kind: Kind.DOCUMENT,
    definitions: [{ kind: Kind.OPERATION_DEFINITION, operation, selectionSet }, ...fragments],
  };
}

/** What a query selects of each record of a list, as a query of its own. */
export function nodeQuery(query: DocumentNode, list: string): DocumentNode | undefined {
  const queries = known.get(query) ?? new Map<string, DocumentNode | undefined>();
  known.set(query, queries);
  // Asks `has`, since `undefined` is remembered too, for a list without such a selection.
  if (!queries.has(list)) queries.set(list, make(query, list));
  return queries.get(list);
}
