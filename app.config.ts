import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'zvhmapp',
  slug: 'zvhmapp',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', lang: 'zh-CN', themeColor: '#FFFFFF' },
  ios: { bundleIdentifier: 'com.zelvo.zvhm', supportsTablet: false },
  android: { package: 'com.zelvo.zvhm', softwareKeyboardLayoutMode: 'resize' },
  plugins: [
    'expo-secure-store',
    'expo-sqlite',
    ['expo-camera', { cameraPermission: '用于扫描二维码和拍摄证件照片', recordAudioAndroid: false }],
    ['expo-image-picker', { photosPermission: '用于选择要上传的图片' }],
  ],
};

export default config;
