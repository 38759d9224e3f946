process.env.TZ = 'America/Sao_Paulo';

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
};
