const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { basename, dirname } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

// Before Gradle or Xcode bundles a release, checks the environment variables that it needs.
const [, , command, ...options] = process.argv;
if (command === 'export:embed' && options[options.indexOf('--dev') + 1] === 'false') {
  const platform = options[options.indexOf('--platform') + 1];
  const fault = require('./scripts/releaseSettings.ts').faultOfRelease(platform, process.env);
  if (fault) {
    console.error(fault);
    process.exit(1);
  }
}

// For the browser version. Modules that read the app's config keep an old version in the bundler's cache.
process.env.EXPO_PUBLIC_VERSION = getConfig(__dirname).exp.version;

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'bcmap');
// A module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.serializer.polyfillModuleNames = [require.resolve('./src/component/pdf/lateProps.cjs')];
config.transformer.minifierPath = require.resolve('./scripts/minify.cjs');

/**
 * Package modules to leave out of the browser version, because the app never calls them. A call throws an
 * error that says to remove the module from this list.
 */
const unusedInBrowser = {
  'react-native-web': [
    './AnimatedMock',
    './components/AnimatedFlatList',
    './components/AnimatedImage',
    './components/AnimatedSectionList',
  ],
  '@react-navigation/elements': [
    './Badge.js',
    './Button.js',
    './Header/Header.js',
    './Header/HeaderBackButton.js',
    './Header/HeaderBackground.js',
    './Header/HeaderButton.js',
    './Header/HeaderTitle.js',
    './Label/Label.js',
    './MissingIcon.js',
    './PlatformPressable.js',
  ],
  '@react-navigation/core': [
    './getActionFromState.js',
    './getPathFromState.js',
    './getStateFromPath.js',
    './validatePathConfig.js',
  ],
  '@react-navigation/native': [
    './createStandardNavigationFactories.js',
    './createStaticNavigation.js',
    './Link.js',
    './ServerContainer.js',
    './useScrollToTop.js',
    './useLinkProps.js',
  ],
  '@react-navigation/routers': ['./DrawerRouter.js', './TabRouter.js'],
};
const isUnused = (moduleName, importer) =>
  Object.entries(unusedInBrowser).some(
    ([name, modules]) => modules.includes(moduleName) && importer.includes(`/node_modules/${name}/`),
  );

const leftOut = require.resolve('./scripts/leftOut.cjs');

// Charts fail with other builds of `tslib`.
const tslib = `${__dirname}/node_modules/tslib/tslib.es6.js`;

/** Turns the map's style sheets into modules, which load with the map. CSS files would load at the start. */
const styleModules = new Map(
  ['leaflet/dist/leaflet.css', './map.css'].map((name) => {
    const source = name.startsWith('.') ? `src/component/map/${name}` : `node_modules/${name}`;
    const module = `${__dirname}/.expo/styles/${basename(name)}.js`;
    const styles = JSON.stringify(readFileSync(`${__dirname}/${source}`, 'utf8'));
    mkdirSync(dirname(module), { recursive: true });
    writeFileSync(
      module,
      `document.head.appendChild(document.createElement('style')).textContent = ${styles};`,
    );
    return [name, module];
  }),
);

config.resolver.resolveRequest = (context, moduleName, platform) => {
  const filePath = styleModules.get(moduleName);
  if (filePath) return { type: 'sourceFile', filePath };
  if (platform === 'web' && isUnused(moduleName, context.originModulePath))
    return { type: 'sourceFile', filePath: leftOut };
  return context.resolveRequest(context, moduleName === 'tslib' ? tslib : moduleName, platform);
};

module.exports = config;
