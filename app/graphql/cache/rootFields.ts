import {
  createFragmentMap,
  getFragmentDefinitions,
  getFragmentFromSelection,
  getOperationDefinition,
  isField,
} from '@apollo/client/utilities/internal';
import type { DocumentNode, FieldNode, SelectionSetNode } from 'graphql';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';

/** The cache asks at each read. */
const known = new WeakMap<DocumentNode, FieldNode[]>();

function collect(query: DocumentNode): FieldNode[] {
  const own = createFragmentMap(getFragmentDefinitions(query));
  const find = (name: string) => own[name] ?? GraphQLDocument.lookup(name);
  const fieldsOf = (set?: SelectionSetNode): FieldNode[] =>
    set?.selections.flatMap((one) =>
      isField(one) ? one : fieldsOf(getFragmentFromSelection(one, find)?.selectionSet),
    ) ?? [];
  return fieldsOf(getOperationDefinition(query)?.selectionSet);
}

/** What an operation asks of the root, also through the fragments that it spreads there. */
export function rootFields(query: DocumentNode): FieldNode[] {
  const fields = known.get(query) ?? collect(query);
  known.set(query, fields);
  return fields;
}
