const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The packages are those of the app.
config.watchFolders.push(resolve(__dirname, '../../node_modules'));

module.exports = config;
