import type { ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';
import { brand } from './src/core/brand.ts';

const CAMERA = '用于扫描二维码和拍摄证件照片';
const PHOTOS = '用于选择要上传的图片';

/** Android tells only of declared links whether an app can open them. */
const withDialling: ConfigPlugin = (config) =>
  withAndroidManifest(config, (change) => {
    const view = { $: { 'android:name': 'android.intent.action.VIEW' } };
    const phone = { $: { 'android:scheme': 'tel' } };
    const [queries] = change.modResults.manifest.queries;
    queries?.intent?.push({ action: [view], data: [phone] });
    return change;
  });

const config: ExpoConfig = {
  name: brand.name,
  slug: 'zvhmapp',
  version: '1.0.0',
  icon: './assets/images/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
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
    supportsTablet: false,
    infoPlist: {
      // The system's own menus speak the language that the app declares.
      CFBundleDevelopmentRegion: 'zh-Hans',
      CFBundleLocalizations: ['zh-Hans'],
      LSApplicationQueriesSchemes: ['tel'],
      // Wide tables and charts turn the screen; everything else stands upright.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
  },
  android: {
    package: 'com.zelvo.zvhm',
    softwareKeyboardLayoutMode: 'resize',
    adaptiveIcon: {
      foregroundImage: './assets/images/iconForeground.png',
      monochromeImage: './assets/images/iconForeground.png',
      backgroundColor: '#FF6A1A',
    },
    // Packages and the project's template ask for these; nothing here uses them.
    blockedPermissions: [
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

export default withDialling(config);
