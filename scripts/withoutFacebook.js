const { withPodfile } = require('expo/config-plugins');

/**
 * Facebook's library is linked with or without an account. Its part for Expo would start it at every launch of an
 * iPhone, so that part stays out. An exclusion in package.json would hold for every retailer.
 */
module.exports = (config) =>
  withPodfile(config, (project) => {
    const podfile = project.modResults;
    podfile.contents = podfile.contents.replace(
      /use_expo_modules!$/m,
      "use_expo_modules!(exclude: ['react-native-fbsdk-next'])",
    );
    return project;
  });
