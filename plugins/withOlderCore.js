const { withProjectBuildGradle } = require('expo/config-plugins');

const VERSION = '1.17.0';
const HELD = `
// With newer versions, Android 10 and older find no fingerprint (expo/expo#49330).
allprojects {
  configurations.configureEach {
    resolutionStrategy.force("androidx.core:core:${VERSION}", "androidx.core:core-ktx:${VERSION}")
  }
}
`;

/** Holds a library of Android's at the last version that works with fingerprints on all phones. */
module.exports = config =>
  withProjectBuildGradle(config, step => {
    if (!step.modResults.contents.includes(HELD)) step.modResults.contents += HELD;
    return step;
  });
