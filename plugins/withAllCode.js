const { withGradleProperties } = require('expo/config-plugins');

const KEY = 'android.enableMinifyInReleaseBuilds';

/**
 * Keeps Android releases from dropping and renaming code: the libraries for PDFs and files don't say which of
 * theirs is looked for by name.
 */
module.exports = config =>
  withGradleProperties(config, step => {
    const others = step.modResults.filter(({ key }) => key !== KEY);
    step.modResults = [...others, { type: 'property', key: KEY, value: 'false' }];
    return step;
  });
