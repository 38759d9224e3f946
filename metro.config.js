const { readdirSync } = require('node:fs');
const { resolve } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { checkRelease } = require('./scripts/checkRelease');

const config = getDefaultConfig(__dirname);

// Metro writes the build's tags into the code: what it has cached for another build must not be taken for this one.
const { extra } = getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;
// So it does this switch: until SDK 58, Expo's own `fetch` waits for ever on iOS for a body that breaks off.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';
config.cacheVersion = JSON.stringify([extra, process.env.EXPO_PUBLIC_USE_RN_FETCH]);

// A module runs when it's first used: the documents of screens that nobody has opened are never parsed. That makes each
// use of an import a look-up, which Apollo's small functions would spend their time on; every start runs all of it anyway.
const runAtOnce = ['@apollo/client', '@wry', 'optimism', 'rxjs'].map((name) => resolve('node_modules', name));
const blockList = Object.fromEntries(
  runAtOnce.flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => [resolve(folder, file), true])),
);
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: { blockList } } });

// Accented letters aren't escaped, which would triple their length. A second pass removes what the first made unused.
const { minifierConfig } = config.transformer;
minifierConfig.output.ascii_only = false;
minifierConfig.compress.passes = 2;

config.resolver.assetExts.push('woff2', 'wasm');
config.resolver.unstable_conditionsByPlatform.web.push('es2015');
const instead = {
  // As an ES module, of which only the helpers in use are bundled.
  tslib: 'tslib/tslib.es6.js',
  // Apollo Client only walks and prints documents, which this does in a third of the size and of the time.
  graphql: '@0no-co/graphql.web',
};
// Some of their users `require` them: each would be bundled a second time, as a CommonJS module.
const asModule = new Set(['@sentry/core', 'react-hook-form']);
// The browser's `Animated` brings every kind of list along, which nobody animates.
const animatedLists = /^\.\/components\/Animated(Flat|Section)List$/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === './src/App') {
    // Every release passes here, also one from Android Studio or Xcode.
    if (!context.dev && platform !== 'web') checkRelease(process.env.RETAILER ?? 'demo', extra.tags, platform);
    // `npm run stories` shows the components. No other build knows of them.
    if (context.dev && process.env.STORIES) return context.resolveRequest(context, './src/stories/App', platform);
  }
  if (animatedLists.test(name)) return { type: 'empty' };
  const how = asModule.has(name) ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(how, instead[name] ?? name, platform);
};

module.exports = config;
