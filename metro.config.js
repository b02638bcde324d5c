const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const publicSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

// An export writes these settings into the compiled files, so one with other settings must not reuse them.
if (process.env.NODE_ENV === 'production') {
  config.cacheVersion = JSON.stringify([config.cacheVersion, publicSettings.sort()]);
}

// Browsers draw by themselves what phones need a library for.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-svg'
    ? { type: 'sourceFile', filePath: join(__dirname, 'src/native/svg.web.tsx') }
    : context.resolveRequest(context, name, platform);

module.exports = config;
