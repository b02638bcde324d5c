const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const publicSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

module.exports = {
  ...config,
  // Compiled files hold these settings, so one build must not reuse the files of another with different ones.
  cacheVersion: JSON.stringify([config.cacheVersion, publicSettings.sort()]),
};
