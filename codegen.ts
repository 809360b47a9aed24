import type { CodegenConfig } from '@graphql-codegen/cli';

const skipDocumentsValidation = {
  // Two screens may name their operation alike. The members of a union may each have a `state` of their own type, which
  // only the server can tell from real conflicts: server/core/documents.test.ts puts every operation before it.
  ignoreRules: ['UniqueOperationNamesRule', 'OverlappingFieldsCanBeMergedRule'],
  skipDuplicateValidation: true,
};

/** What `npm run codegen` writes from the server's schema and from the `.graphql` files of the application. */
const config: CodegenConfig = {
  schema: 'server/schema/*.graphql',
  ignoreNoDocuments: true,
  errorsOnly: true,
  emitLegacyCommonJSImports: false,
  config: {
    scalars: {
      ID: 'string',
      ISO8601DateTime: { input: 'string', output: 'Date' },
      Minute: 'number',
      JSON: 'unknown',
    },
    avoidOptionals: { field: true, inputValue: false },
    inputMaybeValue: 'T | undefined',
    enumsAsTypes: true,
    futureProofEnums: true,
    futureProofUnions: true,
    // Every record carries its type's name, selected or not.
    nonOptionalTypename: true,
    skipTypeNameForRoot: true,
    // A document and the record it gives have one name: the name in the `.graphql` file.
    omitOperationSuffix: true,
    inlineFragmentTypes: 'combine',
    namingConvention: 'keep',
    dedupeFragments: true,
    skipDocumentsValidation,
  },
  generates: {
    'app/graphql/schema.generated.ts': { plugins: ['typescript'] },
    'app/graphql/scalars.generated.ts': { plugins: ['./scripts/codegen/scalarTable.mjs'] },
    'server/schema.generated.ts': {
      plugins: ['typescript', './scripts/codegen/serverTypes.mjs'],
      config: {
        scalars: { ID: 'string', ISO8601DateTime: 'string', Minute: 'number' },
        futureProofEnums: false,
        futureProofUnions: false,
      },
    },
    'app/': {
      documents: 'app/**/*.graphql',
      preset: 'near-operation-file',
      presetConfig: { baseTypesPath: '~#/graphql/schema.generated', extension: '.generated.ts' },
      plugins: ['./scripts/codegen/documents.mjs'],
      // The plugin imports what a file needs; the preset would import it twice.
      config: { skipDocumentsValidation, globalNamespace: true },
    },
  },
};

export default config;
