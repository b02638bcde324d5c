const { realpathSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

// The packages are links to those of the app with which this one is compared.
module.exports = { ...getDefaultConfig(__dirname), watchFolders: [realpathSync('node_modules')] };
