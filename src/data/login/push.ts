import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { emit } from '@/core/events';
import { deviceInfo, refreshDeviceInfo } from '@/platform/deviceInfo';
import { vendorPushChannel } from '@/platform/vendorPushChannel';
import { Device } from '@/utils/Device';
import { AccountApi } from './AccountApi';

const environmentPrefix = config.APP_ENV === 'test' || config.APP_ENV === 'dev' ? config.APP_ENV : '';

export const pushAliasOf = (userId: string) => `${environmentPrefix}HM${userId.replaceAll('-', '')}`;

/** Registers an Android phone for the user's notifications. iPhones are registered by the main tabs. */
export function registerPushAlias(userId: string) {
  if (!Device.isAndroid) return;
  emit('registerAndriodPush', { userId: pushAliasOf(userId) });
  // Some phones get a push token first. They are registered when it arrives.
  if (!vendorPushChannel.tokenKey()) emit('registerDevicePush');
}

export async function registerDevicePushInfo() {
  await refreshDeviceInfo();
  await AccountApi.registerPush({
    source: 201,
    deviceInfo: {
      deviceSn: deviceInfo.uniqueId,
      manufactor: deviceInfo.manufacturer,
      brand: deviceInfo.brand,
      iosToken: AppStorage.get('IOSDeviceToken') ?? '',
      version: deviceInfo.appVersion,
      hwToken: AppStorage.get('HWToken') ?? '',
      oppoRegistId: AppStorage.get('OPPORegID') ?? '',
    },
  });
}
