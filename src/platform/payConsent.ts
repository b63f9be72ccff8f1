import { NativeModules } from 'react-native';
import { callNative } from './nativeModule';

const MODULE = 'AppNativeModule';

/** Asks the user, in the payment app, to let this app identify their account. */
export const payConsent = {
  isAvailable: () => typeof NativeModules[MODULE]?.openAuthScheme === 'function',
  /** Opens the payment app. Resolves with its response, or never if there is none. */
  ask: () =>
    new Promise<unknown>((resolve) => {
      callNative(MODULE, 'openAuthScheme', resolve);
    }),
};

export type PayConsent = typeof payConsent;
