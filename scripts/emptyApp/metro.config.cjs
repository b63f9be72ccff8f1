const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The empty app has no packages of its own.
config.watchFolders.push(resolve(__dirname, '../../node_modules'));

module.exports = config;
