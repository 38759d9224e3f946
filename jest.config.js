const { transformIgnorePatterns } = require('jest-expo/jest-preset');

process.env.TZ = 'America/Sao_Paulo';

// What the renderer of HTML and the map's clusters need comes as modules, which Jest can't read as they are.
const asModules = 'stringify-entities|character-entities-|supercluster|kdbush';

module.exports = {
  preset: 'jest-expo',
  resolver: '<rootDir>/jest.resolver.js',
  testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
  // On a new machine a test that loads code late also waits for that code to be prepared.
  testTimeout: 60_000,
  // A worker keeps something of every app that it has drawn, and a large one ends so slowly that Jest takes it for stuck.
  workerIdleMemoryLimit: '300MB',
  maxWorkers: '75%',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', `(?!(${asModules}|`)),
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
};
