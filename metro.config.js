const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const publicSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

// An export writes these settings into the compiled files, so one with other settings must not reuse them.
if (process.env.NODE_ENV === 'production') {
  config.cacheVersion = JSON.stringify([config.cacheVersion, publicSettings.sort()]);
}

module.exports = config;
