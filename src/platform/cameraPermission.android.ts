/*
 * Shows Android's permission request; any answer other than `granted`, including
 * `never_ask_again`, gives false.
 */
import { PermissionsAndroid } from 'react-native';

export const askForCamera = async () =>
  (await PermissionsAndroid.request('android.permission.CAMERA', {
    title: '相机使用权限',
    message: '需要授权才能使用相机设备扫码',
    buttonPositive: '确认',
    buttonNegative: '取消',
  })) === 'granted';
