const { withAndroidStyles } = require('expo/config-plugins');

const item = (name, value) => ({ $: { name: `android:${name}` }, _: value });

/**
 * The app has a light design only. On Android, the default theme follows the phone's dark mode, and with it the pages
 * in web views and the system's dialogs. Xiaomi's inverts even light apps, unless they forbid it, and tills can't read
 * a loyalty card with white bars on black.
 *
 * From Android 15 on, a `TextView` may need more width than React Native has measured for its text: a label that just
 * fits would lose its last word.
 */
module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    const { style } = project.modResults.resources;
    const theme = style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    theme.item.push(item('forceDarkAllowed', 'false'), item('textViewStyle', '@style/MeasuredText'));
    style.push({
      $: { name: 'MeasuredText', parent: 'android:Widget.TextView' },
      item: [item('useBoundsForWidth', 'false')],
    });
    return project;
  });
