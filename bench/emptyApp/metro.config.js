const { realpathSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

// The packages are linked from the app that this one is compared with.
module.exports = { ...getDefaultConfig(__dirname), watchFolders: [realpathSync('node_modules')] };
