import { logPlatformCall } from './calls';
import { localBackend } from './localBackend';
import type { PayConsent } from './payConsent';

/** The browser isolates the two windows, but pages of one origin can still share a channel. */
const CHANNEL = 'pay-consent';

/** In a browser, the local backend asks in a new window. */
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
