const { withAndroidManifest } = require('expo/config-plugins');

const hardware = [
  'screen.portrait',
  'wifi',
  'camera',
  'camera.autofocus',
  'location',
  'location.gps',
  'location.network',
];

/**
 * Google Play infers from the fixed orientation and from the permissions that the app needs this hardware. It would
 * hide the app from devices without it, and holds back the release. The app does without.
 */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    project.modResults.manifest['uses-feature'] = hardware.map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return project;
  });
