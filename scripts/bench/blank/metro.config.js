const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// It has no packages of its own.
module.exports = { ...getDefaultConfig(__dirname), watchFolders: [join(__dirname, '../../../node_modules')] };
