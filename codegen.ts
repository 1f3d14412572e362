import type { CodegenConfig } from '@graphql-codegen/cli';

const config: CodegenConfig = {
  schema: 'sandbox/schema/*.graphql',
  documents: ['app/**/*.{ts,tsx}', '!app/**/*.test.{ts,tsx}', '!app/core/graphql/generated.ts'],
  // The app takes `gql` from its own access module.
  pluckConfig: {
    modules: [{ name: '@/core/graphql/gql', identifier: 'gql' }],
    globalGqlIdentifierName: 'gql',
  },
  generates: {
    'app/core/graphql/schemaFacts.ts': { plugins: ['./scripts/codegen/schemaFacts.js'] },
    'app/core/graphql/generated.ts': {
      plugins: ['typescript-operations'],
      config: {
        scalars: {
          ID: { input: 'string | number', output: 'string' },
          Date: 'string',
          DateTime: 'string',
          DateTimeTz: 'string',
          DateTimeUtc: 'string',
          JSON: 'unknown',
        },
        strictScalars: true,
        // The cache adds `__typename` to every selection, and results are told apart by it.
        nonOptionalTypename: true,
        skipTypeNameForRoot: true,
        dedupeOperationSuffix: true,
      },
    },
  },
};

export default config;
