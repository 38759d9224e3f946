const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it's first used: the documents of screens that nobody has opened are never parsed.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

config.resolver.unstable_conditionsByPlatform = { web: ['browser', 'es2015'] };
// Its modern form, of which only the helpers in use stay.
const modern = { tslib: 'tslib/tslib.es6.js' };
// The browser's `Animated` brings every kind of list along, which nobody animates.
const animatedLists = /^\.\/components\/Animated(Flat|Section)List$/;

config.resolver.resolveRequest = (context, name, platform) =>
  animatedLists.test(name) ? { type: 'empty' } : context.resolveRequest(context, modern[name] ?? name, platform);

module.exports = config;
