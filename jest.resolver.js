const resolve = require('@react-native/jest-preset/jest/resolver');

/** Apollo Client gets a small library, as in the app's builds (metro.config.js). The sandbox needs all of `graphql`. */
module.exports = (name, options) =>
  resolve(name === 'graphql' && /@apollo[\\/]client/.test(options.basedir) ? '@0no-co/graphql.web' : name, options);
