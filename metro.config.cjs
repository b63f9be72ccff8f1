const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'bcmap');
config.transformer.minifierPath = require.resolve('./scripts/minify.cjs');

const resolveTslib = (context, moduleName, platform) =>
  context.resolveRequest(context, moduleName === 'tslib' ? 'tslib/tslib.es6.js' : moduleName, platform);
config.resolver.resolveRequest = resolveTslib;

module.exports = config;
