const { withPodfile } = require('expo/config-plugins');

/**
 * Facebook's library is linked with or without an account. Its Expo module would start it at every launch of an iPhone,
 * so that module is left out. An exclusion in package.json would apply to every retailer.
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
