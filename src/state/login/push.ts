import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { emit } from '@/core/events';
import { deviceInfo } from '@/platform/deviceInfo';
import { Device } from '@/utils/Device';
import { AccountApi } from './AccountApi';

/** These makers' phones are registered once their own push token has arrived. */
const brandsWithToken = ['HUAWEI', 'HONOR', 'OPPO'];

const environmentPrefix = config.APP_ENV === 'test' || config.APP_ENV === 'dev' ? config.APP_ENV : '';

export const pushAliasOf = (userId: string) => `${environmentPrefix}HM${userId.replaceAll('-', '')}`;

/** Tells the frame to receive the user's notifications. An iPhone is registered by the main tabs. */
export function registerPushAlias(userId: string) {
  if (!Device.isAndroid) return;
  emit('registerAndriodPush', { userId: pushAliasOf(userId) });
  if (!brandsWithToken.includes(deviceInfo.brand)) emit('registerDevicePush');
}

export const registerDevicePushInfo = () =>
  AccountApi.registerPush({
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
