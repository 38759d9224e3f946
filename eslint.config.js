const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// The floors of the house, lowest first: a file may import from its own floor and from those below.
const floors = [
  ['platform', 'translations', 'utils'],
  ['client'],
  ['api'],
  ['state', 'hooks', 'theme', 'analytics'],
  ['components'],
  ['screens'],
  ['navigation'],
];

const ownPieces = {
  name: 'react-native',
  importNames: ['Text', 'Button', 'TextInput', 'Modal', 'Alert'],
  message: 'Use the kit in src/components, so that fonts, labels and colours stay the same everywhere.',
};
const ownOperations = {
  name: '@apollo/client/react',
  importNames: ['useQuery', 'useLazyQuery', 'useMutation', 'useSuspenseQuery'],
  message: 'Use the hooks of src/api.',
};
const ownDocuments = { name: '@apollo/client', importNames: ['gql'], message: 'Use that of src/client/gql.' };
const ownPaths = {
  name: 'date-fns',
  allowTypeImports: true,
  message: 'Import each function from its own path: the whole library would load with the first screen.',
};
const above = (floor) =>
  floors
    .slice(floor + 1)
    .flat()
    .flatMap((folder) => [`@/${folder}`, `@/${folder}/**`]);

const downOnly = (folder, floor) => {
  const patterns = [];
  if (above(floor).length) patterns.push({ group: above(floor), message: 'This folder stands on a higher floor.' });
  // Features know nothing of one another: what two of them draw stands in components.
  if (folder === 'screens') patterns.push({ group: ['@/screens/**'], message: 'Move what two features need.' });
  const paths = [
    ownPaths,
    ownDocuments,
    folder !== 'components' && ownPieces,
    folder !== 'client' && ownOperations,
  ].filter(Boolean);
  return {
    files: [`src/${folder}/**/*.{ts,tsx}`],
    // A test may stand on whatever makes it true to life.
    ignores: ['**/*.test.{ts,tsx}'],
    rules: { '@typescript-eslint/no-restricted-imports': ['error', { patterns, paths }] },
  };
};

module.exports = defineConfig([
  { ignores: ['dist', 'android', 'ios', '.expo', '**/*.generated.ts'] },
  expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    settings: { 'import/resolver': { typescript: true } },
    rules: {
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-duplicates': 'error',
      // A browser test's fixture says so that it needs none of the others.
      'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }],
      // A constant and its type share a name.
      '@typescript-eslint/no-redeclare': 'off',
      '@typescript-eslint/no-empty-object-type': 'off',
      // Pictures, and what only some builds load.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  ...floors.flatMap((folders, floor) => folders.map((folder) => downOnly(folder, floor))),
]);
