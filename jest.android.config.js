const ios = require('./jest.config');

/** Jest's phone is an iPhone. The walk through every route runs a second time, with Android's files and branches. */
module.exports = {
  ...ios,
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/src/everyRoute.test.tsx'],
  // One file needs no worker, which a limit would ask for.
  workerIdleMemoryLimit: undefined,
};
