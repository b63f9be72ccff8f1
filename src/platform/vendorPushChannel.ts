import { deviceInfo } from './deviceInfo';
import { callNative, onNative } from './nativeModule';

const MODULE = 'AppNativeModule';

interface MakerChannel {
  operation: string;
  /**
   * The storage key for the channel's device token. Channels without a token are registered with an alias.
   */
  tokenKey?: 'HWToken' | 'OPPORegID';
}

const huawei: MakerChannel = { operation: 'registerHUAWEI', tokenKey: 'HWToken' };

const channels: Record<string, MakerChannel> = {
  HUAWEI: huawei,
  HONOR: huawei,
  OPPO: { operation: 'registerOPPO', tokenKey: 'OPPORegID' },
  vivo: { operation: 'registerVIVO' },
};

const channel = () => channels[deviceInfo.brand] ?? { operation: 'registerXiaoMi' };

/** The phone maker's push channel, which also reaches an app that isn't running. */
export const vendorPushChannel = {
  tokenKey: () => channel().tokenKey,
  turnOn: () => callNative(MODULE, 'pushSwitch', true),
  register(alias = '') {
    const { operation, tokenKey } = channel();
    callNative(MODULE, operation, ...(tokenKey ? [] : [alias]));
  },
  onToken: (handler: (token: string) => void) => onNative(MODULE, 'PushToken', handler),
};
