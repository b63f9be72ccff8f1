import { readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withMainApplication,
} from 'expo/config-plugins';

/** Replaces `place` by `code` in a generated file, unless it already contains `code`. */
function put(code: string, place: string, source: string) {
  if (source.includes(code)) return source;
  if (!source.includes(place)) throw new Error(`The generated Android project has no "${place}"`);
  return source.replace(place, () => code);
}

/** Declares `tel:` links, so that the app can check whether the phone opens them. */
const withDialling: ConfigPlugin = (config) =>
  withAndroidManifest(config, (change) => {
    const view = { $: { 'android:name': 'android.intent.action.VIEW' } };
    const phone = { $: { 'android:scheme': 'tel' } };
    const [queries] = change.modResults.manifest.queries;
    queries?.intent?.push({ action: [view], data: [phone] });
    return change;
  });

/** Keeps the app running when the font size or language changes: a restart would lose pending responses. */
const withLastingPage: ConfigPlugin = (config) =>
  withAndroidManifest(config, (change) => {
    const { $: page } = AndroidConfig.Manifest.getMainActivityOrThrow(change.modResults);
    page['android:configChanges'] += '|fontScale|density|locale|layoutDirection';
    return change;
  });

const SIGNATURES = 'signingConfigs {';
const OWN_SIGNATURE = `${SIGNATURES}
        release {
            def keystore = System.getenv('ANDROID_KEYSTORE')
            storeFile keystore ? rootDir.parentFile.toPath().resolve(keystore).toFile() : null
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD')
        }`;
const releaseSignedBy = (name: string) =>
  `signingConfig signingConfigs.${name}\n            def enableShrinkResources`;

/** Replaces the template's signature, whose key is publicly known. */
const withOwnSignature: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (change) => {
    const source = put(OWN_SIGNATURE, SIGNATURES, change.modResults.contents);
    change.modResults.contents = put(releaseSignedBy('release'), releaseSignedBy('debug'), source);
    return change;
  });

const START = 'super.onCreate()';
/** Switches off Android's dark theme, since the app config alone doesn't. */
const OWN_START = `${START}
    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)
    SendOnce.install(this)`;

const PACKAGES = 'PackageList(this).packages.apply {';
/** `WebViews` keeps web pages from using the camera. */
const OWN_PACKAGES = `${PACKAGES}
          replaceAll { if (it is com.reactnativecommunity.webview.RNCWebViewPackage) WebViews() else it }`;

const withOwnClasses: ConfigPlugin = (config) =>
  withMainApplication(config, (change) => {
    const { modResults, modRequest } = change;
    modResults.contents = put(OWN_START, START, put(OWN_PACKAGES, PACKAGES, modResults.contents));
    const [packageLine] = modResults.contents.split('\n', 1);
    for (const file of ['WebViews.kt', 'SendOnce.kt']) {
      const source = readFileSync(join(modRequest.projectRoot, 'native', file), 'utf8');
      writeFileSync(join(dirname(modResults.path), file), `${packageLine}\n\n${source}`);
    }
    return change;
  });

export const withNativeParts: ConfigPlugin = (config) =>
  withDialling(withLastingPage(withOwnSignature(withOwnClasses(config))));
