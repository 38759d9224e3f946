const { transformIgnorePatterns } = require('jest-expo/jest-preset');

process.env.TZ = 'America/Sao_Paulo';

// ES modules that @native-html/render and the map's clusters need. Jest can't read them untransformed.
const asModules = 'stringify-entities|character-entities-|supercluster|kdbush';

const phone = {
  resolver: '<rootDir>/jest.resolver.js',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', `(?!(${asModules}|`)),
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
};

module.exports = {
  projects: [
    { ...phone, preset: 'jest-expo', testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.{ts,tsx}'] },
    // Jest's phone is an iPhone. The walk through every route runs a second time, with Android's files and branches.
    { ...phone, preset: 'jest-expo/android', testMatch: ['<rootDir>/src/everyRoute.test.tsx'] },
  ],
  testSequencer: '<rootDir>/jest.sequencer.js',
  // On a new machine a test that loads code late also waits until Jest has transformed that code.
  testTimeout: 60_000,
  // A worker keeps something of every app that it has drawn, and a large one ends so slowly that Jest takes it for stuck.
  workerIdleMemoryLimit: '300MB',
  maxWorkers: '75%',
};
