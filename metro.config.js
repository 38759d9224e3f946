const { readdirSync } = require('node:fs');
const { resolve } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { checkRelease } = require('./scripts/checkRelease');

const retailer = process.env.RETAILER ?? 'demo';
const config = getDefaultConfig(__dirname);

// Metro inlines the build tags, so code that it has cached for another build mustn't be reused.
const { extra } = getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;
// It inlines this switch too: until SDK 58, Expo's own `fetch` hangs on iOS if a response body breaks off.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';
config.cacheVersion = JSON.stringify([extra, process.env.EXPO_PUBLIC_USE_RN_FETCH]);

// Modules are evaluated on first use, so the documents of screens that nobody has opened are never parsed. That turns
// each use of an import into a lookup, which would slow down Apollo's many small functions; and every start needs all
// of them anyway.
const evaluatedAtStart = ['@apollo/client', '@wry', 'optimism', 'rxjs'].map((name) => resolve('node_modules', name));
const blockList = Object.fromEntries(
  evaluatedAtStart.flatMap((folder) =>
    readdirSync(folder, { recursive: true }).map((file) => [resolve(folder, file), true]),
  ),
);
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: { blockList } } });

// Accented letters aren't escaped, which would triple their length. The second pass removes what the first one made
// unused.
const { minifierConfig } = config.transformer;
minifierConfig.output.ascii_only = false;
minifierConfig.compress.passes = 2;

config.resolver.assetExts.push('woff2', 'wasm');
config.resolver.unstable_conditionsByPlatform.web.push('es2015');
const replacements = {
  // The ES module, of which only the helpers in use are bundled.
  tslib: 'tslib/tslib.es6.js',
  // Apollo Client only traverses and prints documents, which this does with a third of the code and in a third of the
  // time.
  graphql: '@0no-co/graphql.web',
};
// Some libraries `require` these: each would be bundled a second time, as a CommonJS module.
const asModule = new Set(['@sentry/core', 'react-hook-form']);
// The browser's `Animated` imports every kind of list, none of which the app animates.
const animatedLists = /^\.\/components\/Animated(Flat|Section)List$/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === './src/App') {
    // Every release build resolves this file, also one from Android Studio or Xcode.
    if (!context.dev && platform !== 'web') checkRelease(retailer, extra.tags, platform);
    // `npm run stories` shows the components' stories in place of the app. No other build contains them.
    if (context.dev && process.env.STORIES) return context.resolveRequest(context, './src/stories/App', platform);
  }
  if (animatedLists.test(name)) return { type: 'empty' };
  // The retailer's own pictures. Jest and TypeScript take them from the demo's folder (tsconfig.json).
  if (name.startsWith('@retailer/')) {
    return context.resolveRequest(context, name.replace('@retailer', resolve('retailers', retailer)), platform);
  }
  const moduleContext = asModule.has(name) ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(moduleContext, replacements[name] ?? name, platform);
};

module.exports = config;
