import { PermissionsAndroid } from 'react-native';
import { callNative } from './nativeModule';

export const hasNotifications = true;

/** Starts the push service, which itself shows notifications and reports taps. */
export async function startNotifications() {
  callNative('AppNativeModule', 'zvhmPushInit');
}

export async function askForNotifications() {
  await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
}

export async function areNotificationsOn() {
  const service = await import('expo-notifications');
  return (await service.getPermissionsAsync()).granted;
}
