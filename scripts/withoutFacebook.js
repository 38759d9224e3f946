const { withPodfile } = require('expo/config-plugins');
const replaceInTemplate = require('./replaceInTemplate');

/**
 * Facebook's library is linked with or without an account. Its Expo module would start it at every launch of an iPhone,
 * so that module is left out. An exclusion in package.json would apply to every retailer.
 */
module.exports = replaceInTemplate(withPodfile, {
  'use_expo_modules!\n': "use_expo_modules!(exclude: ['react-native-fbsdk-next'])\n",
});
