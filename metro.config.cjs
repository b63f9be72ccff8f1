const { getDefaultConfig } = require('expo/metro-config');

// Gradle and Xcode bundle the code of a release by this command.
const [, , command, ...options] = process.argv;
if (command === 'export:embed' && options[options.indexOf('--dev') + 1] === 'false') {
  const platform = options[options.indexOf('--platform') + 1];
  const fault = require('./scripts/releaseSettings.ts').faultOfRelease(platform, process.env);
  if (fault) {
    console.error(fault);
    process.exit(1);
  }
}

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'bcmap');
// A module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.transformer.minifierPath = require.resolve('./scripts/minify.cjs');

// In a browser, `Animated` brings its own lists, which no page uses, into the script of the start.
const unusedInBrowser = new Set(['./components/AnimatedFlatList', './components/AnimatedSectionList']);

// Charts break with the other form of this package.
const tslib = `${__dirname}/node_modules/tslib/tslib.es6.js`;

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (platform === 'web' && unusedInBrowser.has(moduleName)) return { type: 'empty' };
  return context.resolveRequest(context, moduleName === 'tslib' ? tslib : moduleName, platform);
};

module.exports = config;
