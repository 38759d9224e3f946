const { transformIgnorePatterns } = require('jest-expo/jest-preset');

process.env.TZ = 'America/Sao_Paulo';

// What the renderer of HTML needs comes as modules, which Jest can't read as they are.
const asModules = 'stringify-entities|character-entities-';

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', `(?!(${asModules}|`)),
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
};
