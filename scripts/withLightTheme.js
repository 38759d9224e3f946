const { withAndroidStyles } = require('expo/config-plugins');

/**
 * The app has a light design only. On Android, the default theme follows the phone's dark mode, in which the pickers
 * for state and city showed black text on black.
 */
module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    const theme = project.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return project;
  });
