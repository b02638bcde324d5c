const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const publicSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

// These settings become part of the compiled files, so a build with other settings must not reuse them.
if (process.env.NODE_ENV === 'production') {
  config.cacheVersion = JSON.stringify([config.cacheVersion, publicSettings.sort()]);
}

// Browsers use the server that the app came from. Without an address, phones would ask themselves.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = (entries, options, ...rest) => {
  if (!options.dev && options.platform !== 'web' && !process.env.EXPO_PUBLIC_SERVER)
    throw new Error('A release for phones needs EXPO_PUBLIC_SERVER, the address of the back ends.');
  return getTransformOptions(entries, options, ...rest);
};

// Fonts and decoders for documents: see src/components/files/drawPdf.web.ts.
config.resolver.assetExts.push('wasm', 'pfb');

const REPLACED = {
  ramda: 'scripts/usedOfRamda.cjs',
};
// Browsers can draw SVG themselves, for which phones need a library.
const REPLACED_IN_BROWSERS = { ...REPLACED, 'react-native-svg': 'src/native/page/svg.web.tsx' };

config.resolver.resolveRequest = (context, name, platform) => {
  const file = (platform === 'web' ? REPLACED_IN_BROWSERS : REPLACED)[name];
  return file
    ? { type: 'sourceFile', filePath: join(__dirname, file) }
    : context.resolveRequest(context, name, platform);
};

module.exports = config;
