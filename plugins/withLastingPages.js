const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Text size, bold text, display size, language and its direction, and a keyboard or switch that is connected. */
const CHANGES = ['fontScale', 'fontWeightAdjustment', 'density', 'locale', 'layoutDirection', 'navigation'];

/** An Android leaves the pages as they are when the phone's settings change: React Native lays them out anew by itself. */
module.exports = config =>
  withAndroidManifest(config, step => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(step.modResults);
    const known = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...known, ...CHANGES])].join('|');
    return step;
  });
