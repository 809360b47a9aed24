import {
  type DocumentNode,
  type FragmentDefinitionNode,
  GraphQLError,
  type GraphQLSchema,
  Kind,
  parse,
  type SelectionSetNode,
  validate,
} from 'graphql';

/** Records lead to each other in circles, so an answer could grow without end. The application needs 7 levels. */
const deepest = 10;
const mostSelections = 3000;
const mostTokens = 10_000;

function checkSize({ definitions }: DocumentNode): void {
  const fragments = new Map<string, FragmentDefinitionNode>();
  for (const each of definitions)
    if (each.kind === Kind.FRAGMENT_DEFINITION) fragments.set(each.name.value, each);
  let count = 0;
  function walk(set: SelectionSetNode | undefined, depth: number): void {
    for (const node of set?.selections ?? []) {
      if (depth > deepest) throw new GraphQLError(`The query is nested more than ${deepest} levels deep.`);
      if (++count > mostSelections) throw new GraphQLError('The query selects too many fields.');
      if (node.kind === Kind.FRAGMENT_SPREAD) walk(fragments.get(node.name.value)?.selectionSet, depth);
      else if (node.kind === Kind.INLINE_FRAGMENT) walk(node.selectionSet, depth);
      // Introspection nests deeper, and the standard rules bound it.
      else if (node.name.value !== '__schema') walk(node.selectionSet, depth + 1);
    }
  }
  for (const each of definitions) if (each.kind === Kind.OPERATION_DEFINITION) walk(each.selectionSet, 1);
}

/**
 * The one exception from the standard rules: members of a union may answer one field with types of their own, as
 * the shift, time card or leave behind a timesheet does with its `state`.
 */
const isUnionsOwnType = ({ message }: GraphQLError) =>
  /^Fields .* conflict because/.test(message) && !/different fields|differing arguments/.test(message);

/** Parses and validates the text of a request. */
export function readDocument(
  schema: GraphQLSchema,
  query: string,
): { document: DocumentNode; errors?: undefined } | { errors: readonly GraphQLError[] } {
  try {
    const document = parse(query, { maxTokens: mostTokens });
    checkSize(document);
    const errors = validate(schema, document).filter((error) => !isUnionsOwnType(error));
    return errors.length > 0 ? { errors } : { document };
  } catch (error) {
    return { errors: [error instanceof GraphQLError ? error : new GraphQLError('The query can’t be read.')] };
  }
}
