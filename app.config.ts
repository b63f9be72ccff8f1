import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'zvhmapp',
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
  ios: { bundleIdentifier: 'com.zelvo.zvhm', supportsTablet: false },
  android: { package: 'com.zelvo.zvhm', softwareKeyboardLayoutMode: 'resize' },
  plugins: [
    'expo-secure-store',
    'expo-sqlite',
    ['expo-camera', { cameraPermission: '用于扫描二维码和拍摄证件照片', recordAudioAndroid: false }],
    ['expo-image-picker', { photosPermission: '用于选择要上传的图片' }],
    [
      'expo-media-library',
      {
        photosPermission: '用于选择要上传的图片',
        savePhotosPermission: '用于将图片保存到相册',
        granularPermissions: [],
      },
    ],
    ['expo-location', { locationWhenInUsePermission: '用于查找附近的楼盘' }],
  ],
};

export default config;
