import { logPlatformCall } from './calls';
import { localBackend } from './localBackend';
import type { PayConsent } from './payConsent';

/** The consent window can't reach the page that opened it, but both can use this channel. */
const CHANNEL = 'pay-consent';

/** In browsers, a page of the local backend asks for the consent, in a new window. */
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
