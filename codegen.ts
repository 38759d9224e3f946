import { readdirSync, readFileSync } from 'node:fs';
import type { CodegenConfig } from '@graphql-codegen/cli';
import * as selections from './src/api/selections';

/**
 * The documents are read here because GraphQL Code Generator drops every `${…}`. That's right for fragments, but ours
 * insert plain fields too.
 */
const documents = readdirSync('src/api', { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test|\.generated)\.ts$/.test(file))
  .sort()
  .flatMap((file) => [...readFileSync(`src/api/${file}`, 'utf8').matchAll(/gql`([^`]*)`/g)])
  .map(([, text]) => text!.replace(/\$\{(\w+)\}/g, (_, name: keyof typeof selections) => selections[name] ?? ''));

const common = { namingConvention: 'keep', scalars: { ID: 'string', JSON: 'unknown' }, useTypeImports: true };

/** The sandbox's schema is the single source of the API's types: `npm run generate` writes them for app and sandbox. */
const config: CodegenConfig = {
  schema: 'sandbox/schema.graphql',
  documents,
  generates: {
    'sandbox/types.generated.ts': {
      plugins: ['typescript'],
      config: { ...common, namingConvention: 'change-case-all#pascalCase', enumsAsTypes: true },
    },
    'src/client/requiredLists.generated.ts': { plugins: ['./scripts/requiredLists.js'] },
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
