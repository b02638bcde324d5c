const { withGradleProperties } = require('expo/config-plugins');

const KEY = 'android.enableMinifyInReleaseBuilds';

/**
 * Keeps Android releases from dropping and renaming unused code: the library that draws PDFs looks for some of
 * its own by name, and doesn't say for which.
 */
module.exports = config =>
  withGradleProperties(config, step => {
    const others = step.modResults.filter(({ key }) => key !== KEY);
    step.modResults = [...others, { type: 'property', key: KEY, value: 'false' }];
    return step;
  });
