import { NativeModules } from 'react-native';
import { callNative } from './nativeModule';

const MODULE = 'AppNativeModule';

/** The payment service's own question whether the app may know its user's account. */
export const payConsent = {
  isAvailable: () => typeof NativeModules[MODULE]?.openAuthScheme === 'function',
  /** Leads to the payment app. What that answers comes after the user has returned, or never. */
  ask: () =>
    new Promise<unknown>((resolve) => {
      callNative(MODULE, 'openAuthScheme', resolve);
    }),
};

export type PayConsent = typeof payConsent;
