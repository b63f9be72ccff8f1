const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The empty app uses the real app's packages.
config.watchFolders.push(resolve(__dirname, '../../node_modules'));

module.exports = config;
