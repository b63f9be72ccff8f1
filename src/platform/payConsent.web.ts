import { logPlatformCall } from './calls';
import { localBackend } from './localBackend';
import type { PayConsent } from './payConsent';

/** The browser isolates the new window, but pages of one origin can share a channel. */
const CHANNEL = 'pay-consent';

/** In a browser, a page of the local backend asks the user, in a new window. */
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
