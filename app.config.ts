/*
 * Describes the app to Expo for iOS, Android and web: its identity, its permissions and the
 * plugins that set up the native projects. The values are static except for the brand's name and
 * two environment variables, the build number and the Apple team. The finished object passes
 * through `withNativeParts` before Expo receives it.
 */
import type { ExpoConfig } from 'expo/config';
import { withNativeParts } from './native/plugins.ts';
import { brand } from './src/core/brand.ts';

/**
 * The camera and the image picker plugins both get this text, so it must name the purposes of
 * both: scanning codes and taking photos to upload.
 */
const CAMERA = '用于扫描二维码，拍摄证件、头像和要上传的照片';
/**
 * The image picker and the media library plugins share this text, so it covers choosing images as
 * well as saving them.
 */
const PHOTOS = '用于选择要上传的图片，并将图片保存到相册';

/** App stores accept each build number only once. */
const buildNumber = process.env.BUILD_NUMBER || '1';

/**
 * iOS takes `buildNumber` as a text, Android takes it through `Number`. BUILD_NUMBER must
 * therefore be a plain whole number: "42" becomes version code 42, but "1.0.42" would become NaN.
 * If it is unset or empty, both platforms get 1.
 */
const config: ExpoConfig = {
  name: brand.name,
  slug: 'zvhmapp',
  version: '1.0.0',
  icon: './assets/images/icon.png',
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  web: {
    bundler: 'metro',
    output: 'single',
    lang: 'zh-CN',
    themeColor: '#FFFFFF',
    favicon: './assets/images/favicon.png',
  },
  ios: {
    bundleIdentifier: 'com.zelvo.zvhm',
    userInterfaceStyle: 'light',
    buildNumber,
    appleTeamId: process.env.APPLE_TEAM,
    supportsTablet: false,
    // The app encrypts only with https and at the login, both exempt from export rules.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      // The system's own menus use the declared language.
      CFBundleDevelopmentRegion: 'zh-Hans',
      CFBundleLocalizations: ['zh-Hans'],
      LSApplicationQueriesSchemes: ['tel'],
      // Wide tables and charts need landscape; everything else is portrait.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
  },
  android: {
    package: 'com.zelvo.zvhm',
    versionCode: Number(buildNumber),
    softwareKeyboardLayoutMode: 'resize',
    adaptiveIcon: {
      foregroundImage: './assets/images/iconForeground.png',
      monochromeImage: './assets/images/iconForeground.png',
      backgroundColor: '#FF6A1A',
    },
    // Packages and the project's template request these permissions, but the app uses none of them.
    blockedPermissions: [
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.MODIFY_AUDIO_SETTINGS',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.VIBRATE',
    ],
  },
  plugins: [
    [
      'expo-splash-screen',
      { image: './assets/images/launch.png', imageWidth: 150, backgroundColor: '#FFFFFF' },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sqlite',
    ['expo-notifications', { sounds: ['./assets/sounds/report.wav'] }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-camera', { cameraPermission: CAMERA, microphonePermission: false, recordAudioAndroid: false }],
    [
      'expo-image-picker',
      { photosPermission: PHOTOS, cameraPermission: CAMERA, microphonePermission: false },
    ],
    [
      'expo-media-library',
      { photosPermission: PHOTOS, savePhotosPermission: '用于将图片保存到相册', granularPermissions: [] },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: '用于查找附近的楼盘',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
  ],
};

/**
 * The wrapper gets the complete config, with all plugins already listed, so settings added to
 * `config` above reach it too.
 */
export default withNativeParts(config);
