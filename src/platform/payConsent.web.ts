import { logPlatformCall } from './calls';
import { localBackend } from './localBackend';
import type { PayConsent } from './payConsent';

/** The page and this one are kept apart by the browser, but pages of one address can still hear each other. */
const CHANNEL = 'pay-consent';

/** In a browser the local backend asks in a window of its own. */
export const payConsent: PayConsent = {
  isAvailable: () => localBackend() === globalThis.location?.origin,
  ask: () => {
    logPlatformCall('payConsent', 'ask');
    return new Promise((resolve) => {
      const channel = new BroadcastChannel(CHANNEL);
      channel.onmessage = ({ data }) => {
        channel.close();
        resolve(data);
      };
      window.open(`${localBackend()}/h5/payConsent`, '_blank');
    });
  },
};
