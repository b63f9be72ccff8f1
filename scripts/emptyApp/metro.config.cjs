const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// It uses the app's packages.
config.watchFolders.push(resolve(__dirname, '../../node_modules'));

module.exports = config;
