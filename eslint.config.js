const { readdirSync } = require('node:fs');
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

const foldersIn = (parent) =>
  readdirSync(`src/${parent}`, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => `${parent}/${name}`);
const subjects = (...names) => names.map((name) => `components/${name}`);
const kit = 'components/[A-Z]*';

// The floors of the house, lowest first. A file imports from the floors below, and from its own unless its rooms are apart.
const floors = [
  { rooms: ['platform', 'translations', 'utils', 'resources'] },
  { rooms: ['client'] },
  { rooms: ['api'] },
  { rooms: ['state', 'hooks', 'theme', 'analytics'] },
  { rooms: [kit] },
  { rooms: subjects('company', 'consumer'), areApart: true },
  { rooms: subjects('addresses', 'stores', 'search', 'lists', 'offers', 'catalogue'), areApart: true },
  { rooms: subjects('cart') },
  { rooms: foldersIn('screens'), areApart: true },
  { rooms: ['navigation'] },
];

const inSource = (rooms) => rooms.map((room) => `./src/${room}/**`);
const zones = [
  ...floors.slice(0, -1).map(({ rooms }, floor) => ({
    target: inSource(rooms),
    from: inSource(floors.slice(floor + 1).flatMap((higher) => higher.rooms)),
    message: 'This folder stands on a higher floor.',
  })),
  ...floors
    .filter(({ areApart }) => areApart)
    .flatMap(({ rooms }) =>
      rooms.map((room) => ({
        target: inSource([room]),
        from: inSource(rooms.filter((other) => other !== room)),
        message: 'These two know nothing of one another: move what both need to a lower floor.',
      })),
    ),
  { target: './src/*/**', from: './src/App.tsx', message: 'It stands on top of all.' },
  { target: './src', from: ['./src/testing', './src/stories', './sandbox'], message: 'This does not ship.' },
];

// The types and Chromium have these; Hermes, the phones' engine, doesn't.
const absentOnPhones = [
  { property: 'toSorted' },
  { object: 'Object', property: 'groupBy' },
  { object: 'Map', property: 'groupBy' },
  { object: 'Promise', property: 'withResolvers' },
  { object: 'Array', property: 'fromAsync' },
].map((absent) => ({ ...absent, message: 'Hermes lacks it.' }));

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
// Tests and stories may import from every floor.
const notShipped = ['**/*.{test,stories}.{ts,tsx}', 'src/testing/**', 'src/stories/**'];
const refusing = (files, ...paths) => ({
  files: [files],
  ignores: notShipped,
  rules: { '@typescript-eslint/no-restricted-imports': ['error', { paths: [ownPaths, ownDocuments, ...paths] }] },
});

module.exports = defineConfig([
  { ignores: ['dist', 'android', 'ios', '.expo', '**/*.generated.ts'] },
  expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    settings: { 'import/resolver': { typescript: true } },
    rules: {
      // These parse every imported file a second time, libraries too, for mistakes that the types show.
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-duplicates': 'error',
      // A Playwright fixture takes `{}` when it needs no other fixture.
      'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }],
      // A constant and its type share a name.
      '@typescript-eslint/no-redeclare': 'off',
      '@typescript-eslint/no-empty-object-type': 'off',
      // Pictures, and what only some builds load.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: notShipped,
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'no-restricted-properties': ['error', ...absentOnPhones],
      // The React Compiler skips, without a word, a component or hook with syntax that it doesn't know yet.
      'react-hooks/todo': 'error',
    },
  },
  refusing('src/**/*.{ts,tsx}', ownPieces, ownOperations),
  refusing(`src/${kit}/**/*.{ts,tsx}`, ownOperations),
  refusing('src/client/**/*.{ts,tsx}', ownPieces),
]);
