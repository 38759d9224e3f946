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
  group: ['react-native'],
  importNames: ['Text', 'Button', 'TextInput', 'Modal', 'Alert'],
  message: 'Use the kit in src/components, so that fonts, labels and colours stay the same everywhere.',
};
const ownOperations = {
  group: ['@apollo/client/react'],
  importNames: ['useQuery', 'useLazyQuery', 'useMutation', 'useSuspenseQuery'],
  message: 'Use the hooks of src/api.',
};
const restrict = (...patterns) => ({ '@typescript-eslint/no-restricted-imports': ['error', { patterns }] });
const above = (floor) =>
  floors.slice(floor + 1).flat().flatMap((folder) => [`@/${folder}`, `@/${folder}/**`]);

module.exports = defineConfig([
  { ignores: ['dist', 'android', 'ios', '.expo', '**/*.generated.ts'] },
  expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: { 'import/no-cycle': ['error', { ignoreExternal: true }], 'import/no-duplicates': 'error' },
  },
  ...floors.flatMap((folders, floor) =>
    folders.map((folder) => ({
      files: [`src/${folder}/**/*.{ts,tsx}`],
      rules: restrict(
        ...(above(floor).length ? [{ group: above(floor), message: 'This folder stands on a higher floor.' }] : []),
        ...(folder === 'components' ? [] : [ownPieces]),
        ...(folder === 'client' ? [] : [ownOperations]),
        // Features know nothing of one another: what two of them draw stands in components.
        ...(folder === 'screens' ? [{ group: ['@/screens/**', '../../*'], message: 'Move what two features need to src/components.' }] : []),
      ),
    })),
  ),
]);
