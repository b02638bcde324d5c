const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Text size, bold text, display size, language and text direction, and a connected keyboard or switch. */
const CHANGES = ['fontScale', 'fontWeightAdjustment', 'density', 'locale', 'layoutDirection', 'navigation'];

/** Makes Android keep the app's pages when these settings change: React Native updates the layout itself. */
module.exports = config =>
  withAndroidManifest(config, step => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(step.modResults);
    const known = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...known, ...CHANGES])].join('|');
    return step;
  });
