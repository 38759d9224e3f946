const { readdirSync } = require('node:fs');
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

const foldersIn = (parent) =>
  readdirSync(`src/${parent}`, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => `${parent}/${name}`);
const subjects = (...names) => names.map((name) => `components/${name}`);
const kit = 'components/[A-Z]*';

// The layers, lowest first. A file imports from the layers below, and from its own unless its folders are apart.
const layers = [
  { folders: ['platform', 'translations', 'utils', 'resources'] },
  { folders: ['client'] },
  { folders: ['api'] },
  { folders: ['state', 'hooks', 'theme', 'analytics'] },
  { folders: [kit] },
  { folders: subjects('company', 'consumer'), areApart: true },
  { folders: subjects('addresses', 'stores', 'search', 'lists', 'offers', 'catalogue'), areApart: true },
  { folders: subjects('cart') },
  { folders: foldersIn('screens'), areApart: true },
  { folders: ['navigation'] },
];

const inSource = (folders) => folders.map((folder) => `./src/${folder}/**`);
const zones = [
  ...layers.slice(0, -1).map(({ folders }, layer) => ({
    target: inSource(folders),
    from: inSource(layers.slice(layer + 1).flatMap((higher) => higher.folders)),
    message: 'This folder is in a higher layer: see "Layers" in ARCHITECTURE.md.',
  })),
  ...layers
    .filter(({ areApart }) => areApart)
    .flatMap(({ folders }) =>
      folders.map((folder) => ({
        target: inSource([folder]),
        from: inSource(folders.filter((other) => other !== folder)),
        message: 'These two must not import each other: move what both need to a lower layer.',
      })),
    ),
  {
    target: './src/*/**',
    from: './src/App.tsx',
    message: 'App.tsx is the top layer: nothing else in src may import it.',
  },
  {
    target: './src',
    from: ['./src/testing', './src/stories', './sandbox'],
    message: 'Code that ships must not import this: it is for development and tests.',
  },
];

// The types and Chromium have these; Hermes, the phones' engine, doesn't.
const missingInHermes = [
  { property: 'toSorted' },
  { object: 'Object', property: 'groupBy' },
  { object: 'Map', property: 'groupBy' },
  { object: 'Promise', property: 'withResolvers' },
  { object: 'Array', property: 'fromAsync' },
].map((property) => ({ ...property, message: 'Hermes, the engine on phones, does not have it.' }));

const kitOnly = {
  name: 'react-native',
  importNames: ['Text', 'Button', 'TextInput', 'Modal', 'Alert'],
  message: 'Use the kit in src/components, so that fonts, labels and colours stay the same everywhere.',
};
const apiHooksOnly = {
  name: '@apollo/client/react',
  importNames: ['useQuery', 'useLazyQuery', 'useMutation', 'useSuspenseQuery'],
  message: 'Use the hooks of src/api.',
};
const ownGqlOnly = { name: '@apollo/client', importNames: ['gql'], message: 'Use gql from src/client/gql.' };
const noApolloInternals = {
  name: '@apollo/client/utilities/internal',
  message: 'Any release of Apollo may change it. Some of it is public, in @apollo/client/utilities.',
};
const dateFnsByPath = {
  name: 'date-fns',
  allowTypeImports: true,
  message: 'Import each function from its own path: the whole library would load with the first screen.',
};
// Tests and stories may import from every layer.
const notShipped = ['**/*.{test,stories}.{ts,tsx}', 'src/testing/**', 'src/stories/**'];
const restrictImports = (files, ...paths) => ({
  files: [files],
  ignores: notShipped,
  rules: {
    '@typescript-eslint/no-restricted-imports': [
      'error',
      { paths: [dateFnsByPath, ownGqlOnly, noApolloInternals, ...paths] },
    ],
  },
});

module.exports = defineConfig([
  { ignores: ['dist', 'android', 'ios', '.expo', '**/*.generated.ts'] },
  expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    settings: { 'import/resolver': { typescript: true } },
    rules: {
      // These parse every imported file a second time, libraries too, for mistakes that TypeScript finds anyway.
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
      // For pictures, and for modules that only some builds load.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: notShipped,
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'no-restricted-properties': ['error', ...missingInHermes],
      // The React Compiler silently skips components and hooks with syntax that it doesn't know yet.
      'react-hooks/todo': 'error',
    },
  },
  restrictImports('src/**/*.{ts,tsx}', kitOnly, apiHooksOnly),
  restrictImports(`src/${kit}/**/*.{ts,tsx}`, apiHooksOnly),
  restrictImports('src/client/**/*.{ts,tsx}', kitOnly),
]);
