import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';

/** Facts about the phone, sent with requests and error reports. */
export const deviceInfo = {
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  brand: ExpoDevice.brand ?? '',
  manufacturer: ExpoDevice.manufacturer ?? '',
  systemName: ExpoDevice.osName ?? '',
  systemVersion: ExpoDevice.osVersion ?? '',
  uniqueId: '',
};

/** Reads the phone's id. Must not be called before the privacy consent. */
export async function refreshDeviceInfo() {
  deviceInfo.uniqueId =
    (Platform.OS === 'android' ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()) ??
    '';
}
