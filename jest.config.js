const { availableParallelism } = require('node:os');
const { transformIgnorePatterns } = require('jest-expo/jest-preset');

process.env.TZ = 'America/Sao_Paulo';

// ES modules that @native-html/render and the map's clusters need. Jest can't load them untransformed.
const esModules = 'stringify-entities|character-entities-|supercluster|kdbush';

const common = {
  resolver: '<rootDir>/jest.resolver.js',
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', `(?!(${esModules}|`)),
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
};

module.exports = {
  projects: [
    { ...common, preset: 'jest-expo', testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.{ts,tsx}'] },
    // The `jest-expo` preset tests the iOS app. The test of every route runs again with Android's files and branches.
    { ...common, preset: 'jest-expo/android', testMatch: ['<rootDir>/src/everyRoute.test.tsx'] },
  ],
  testSequencer: '<rootDir>/jest.sequencer.js',
  // With a cold cache, a test that loads code lazily also waits until Jest has transformed that code.
  testTimeout: 60_000,
  // Workers leak memory with every app that they render, and a large one exits so slowly that Jest takes it for stuck.
  workerIdleMemoryLimit: '300MB',
  // Jest would round a percentage down, which leaves one of two cores idle.
  maxWorkers: Math.ceil(availableParallelism() * 0.75),
};
