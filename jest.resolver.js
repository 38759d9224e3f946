const resolve = require('@react-native/jest-preset/jest/resolver');

/**
 * Apollo Client gets the small replacement for `graphql`, as in the app's builds (metro.config.js). The sandbox needs
 * the real one.
 */
module.exports = (name, options) =>
  resolve(name === 'graphql' && /@apollo[\\/]client/.test(options.basedir) ? '@0no-co/graphql.web' : name, options);
