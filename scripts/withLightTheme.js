const { withAndroidStyles } = require('expo/config-plugins');

/**
 * The app is drawn on light ground. iOS leaves it so; Android's theme follows the phone into its dark mode, where the
 * lists of states and towns showed black letters on black.
 */
module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    const theme = project.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return project;
  });
