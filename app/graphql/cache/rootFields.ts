import type { ApolloCache, InMemoryCache, OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { type DocumentNode, type FieldNode, Kind, type SelectionSetNode, valueFromASTUntyped } from 'graphql';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';

type RootField = {
  node: FieldNode;
  /** Its name in the cache with these variables, such as `shifts:{"filter":…}`. An absent one has its default value. */
  getKey: (cache: ApolloCache, variables: OperationVariables | undefined) => string;
};

/** The cache asks at each read. */
const known = new WeakMap<DocumentNode, RootField[]>();

function collect(query: DocumentNode): RootField[] {
  const { selectionSet, variableDefinitions = [] } = getMainDefinition(query);
  const fragments = query.definitions.filter((one) => one.kind === Kind.FRAGMENT_DEFINITION);
  const find = (name: string) =>
    fragments.find((one) => one.name.value === name) ?? GraphQLDocument.lookup(name);
  const nodesOf = (set?: SelectionSetNode): FieldNode[] =>
    (set?.selections ?? []).flatMap((one) => {
      if (one.kind === Kind.FIELD) return one.name.value === '__typename' ? [] : one;
      return nodesOf((one.kind === Kind.FRAGMENT_SPREAD ? find(one.name.value) : one)?.selectionSet);
    });

  const defaults = variableDefinitions.flatMap(({ variable, defaultValue }) =>
    defaultValue ? { name: variable.name.value, value: valueFromASTUntyped(defaultValue) } : [],
  );
  return nodesOf(selectionSet).map((node) => ({
    node,
    getKey(cache, given) {
      const variables = { ...given };
      for (const { name, value } of defaults) if (variables[name] === undefined) variables[name] = value;
      const field = { typename: 'Query', fieldName: node.name.value, field: node, variables };
      return (cache as InMemoryCache).policies.getStoreFieldName(field);
    },
  }));
}

/** What an operation asks of the root, also through the fragments that it spreads there. */
export function rootFields(query: DocumentNode): RootField[] {
  const fields = known.get(query) ?? collect(query);
  known.set(query, fields);
  return fields;
}
