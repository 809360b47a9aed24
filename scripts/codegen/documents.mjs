import { relative } from 'node:path';
import { plugin as writeTypes } from '@graphql-codegen/typescript-operations';
import { Kind, print, visit } from 'graphql';

const moduleOf = (path) => `#/${relative('app', path).replaceAll('\\', '/').replace(/\.ts$/, '')}`;

/**
 * Writes, for each operation and fragment of a file, the type of its record and the document itself, both under
 * the name of the operation or fragment. A document keeps its own definition as text and refers to the
 * fragments it spreads; it is put together when it is first used.
 */
export async function plugin(schema, documents, config) {
  const types = await writeTypes(schema, documents, {
    ...config,
    globalNamespace: false,
    fragmentImports: [],
  });
  const definitions = documents.flatMap((source) => source.document.definitions);
  const here = new Set(definitions.filter(isFragment).map((definition) => definition.name.value));
  const homes = new Map(
    (config.fragmentImports ?? []).flatMap(({ importSource }) =>
      importSource.identifiers.map((identifier) => [identifier.name, moduleOf(importSource.path)]),
    ),
  );

  const imports = new Map();
  const constants = [];
  // Fragments first, so that nothing depends on the order in the file.
  for (const definition of [...definitions].sort((a, b) => isFragment(b) - isFragment(a))) {
    const name = definition.name.value;
    const spreads = spreadsOf(definition);
    for (const spread of spreads) {
      if (here.has(spread)) continue;
      const home = homes.get(spread);
      if (!home) throw new Error(`${name} spreads ${spread}, and there is no such fragment.`);
      imports.set(home, (imports.get(home) ?? new Set()).add(spread));
    }
    const text = JSON.stringify(print(withTypenames(definition)).replace(/\s+/g, ' '));
    const variables = isFragment(definition) ? 'unknown' : `${name}Variables`;
    constants.push(
      `export const ${name} = GraphQLDocument.make<${name}, ${variables}>(${text}, () => [${spreads.join(', ')}]);`,
    );
  }
  return {
    prepend: [
      ...(/\bTypes\./.test(types.content)
        ? ["import type * as Types from '#/graphql/schema.generated';"]
        : []),
      "import { GraphQLDocument } from '#/graphql/GraphQLDocument';",
      ...[...imports].map(([home, names]) => `import { ${[...names].sort().join(', ')} } from '${home}';`),
    ],
    content: `${types.content}\n\n${constants.join('\n')}\n`,
  };
}

function isFragment(definition) {
  return definition.kind === Kind.FRAGMENT_DEFINITION;
}

/** Selects `__typename` first wherever fields are selected, but for the root of an operation. */
function withTypenames(definition) {
  return visit(definition, {
    SelectionSet(node, _key, parent) {
      if (parent?.kind === Kind.OPERATION_DEFINITION) return undefined;
      const selections = node.selections.filter((selection) => selection.name?.value !== '__typename');
      return { ...node, selections: [typename, ...selections] };
    },
  });
}

const typename = { kind: Kind.FIELD, name: { kind: Kind.NAME, value: '__typename' } };

function spreadsOf(definition) {
  const names = new Set();
  visit(definition, { FragmentSpread: (node) => void names.add(node.name.value) });
  return [...names].sort();
}
