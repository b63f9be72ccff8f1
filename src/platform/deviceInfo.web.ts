import Constants from 'expo-constants';

const browser = /(Edg|Firefox|Chrome|Safari)\/([\d.]+)/.exec(globalThis.navigator?.userAgent ?? '');

export const deviceInfo = {
  appVersion: process.env.EXPO_PUBLIC_VERSION ?? '',
  /** Empty, since the names of the script files identify the build. */
  buildNumber: '',
  brand: browser?.[1] ?? 'browser',
  manufacturer: '',
  systemName: 'web',
  systemVersion: browser?.[2] ?? '',
  uniqueId: '',
};

/** A browser has no device id, so each opened page counts as a device. */
export async function refreshDeviceInfo() {
  deviceInfo.uniqueId = Constants.sessionId ?? '';
}
