const resolve = require('@react-native/jest-preset/jest/resolver');

/** As in the app's builds (metro.config.js), the client reads documents with the small library; the sandbox needs the whole one. */
module.exports = (name, options) =>
  resolve(name === 'graphql' && /@apollo[\\/]client/.test(options.basedir) ? '@0no-co/graphql.web' : name, options);
