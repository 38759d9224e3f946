import type { CodegenConfig } from '@graphql-codegen/cli';

const common = { namingConvention: 'keep', scalars: { ID: 'string', JSON: 'unknown' }, useTypeImports: true };

/** The sandbox's schema is the single source of the wire's types: `npm run generate` writes them for the app. */
const config: CodegenConfig = {
  schema: 'sandbox/schema.graphql',
  documents: ['src/api/**/*.ts', '!src/api/**/*.generated.ts', '!src/api/**/*.test.ts'],
  generates: {
    'sandbox/types.generated.ts': {
      plugins: ['typescript'],
      config: { ...common, namingConvention: 'change-case-all#pascalCase', enumsAsTypes: true },
    },
    'src/api/enums.generated.ts': {
      plugins: ['typescript'],
      config: { ...common, onlyEnums: true, enumsAsConst: true },
    },
    'src/api/types.generated.ts': {
      plugins: ['typescript-operations'],
      config: {
        ...common,
        dedupeOperationSuffix: true,
        nonOptionalTypename: true,
        skipTypeNameForRoot: true,
        enumType: 'const',
        enumValues: './enums.generated',
      },
    },
  },
};

export default config;
