const { withAndroidManifest } = require('expo/config-plugins');

const PARTS = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/** Lets members install the app on devices without a camera, or with only one towards their face. */
module.exports = config =>
  withAndroidManifest(config, step => {
    const { manifest } = step.modResults;
    const others = (manifest['uses-feature'] ?? []).filter(({ $ }) => !PARTS.includes($['android:name']));
    const asked = PARTS.map(name => ({ $: { 'android:name': name, 'android:required': 'false' } }));
    manifest['uses-feature'] = [...others, ...asked];
    return step;
  });
