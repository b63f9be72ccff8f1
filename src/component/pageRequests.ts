import { config } from '@/core/config';
import { isWebAddress } from '@/utils/isWebAddress';

const hostOf = (url: string) => /^https?:\/\/([^/?#]+)/i.exec(url)?.[1]?.toLowerCase();

const ownHosts = [...Object.values(config.getDomain()), config.CONSUMER_HOST, config.DOWNLOAD_PAGE].map(
  hostOf,
);

/**
 * Where an address opens that a web page in the app leads to. Only the app's own hosts and the host of the `opened`
 * page stay in the app. While that page is still loading it may send its reader on to wherever it lies. Nothing else
 * than the web opens: no call, no message, no payment.
 */
export function placeFor(url: string, opened?: string): 'page' | 'browser' | undefined {
  if (/^about:/i.test(url)) return 'page';
  if (!isWebAddress(url)) return undefined;
  const host = hostOf(url);
  return !opened || host === hostOf(opened) || ownHosts.includes(host) ? 'page' : 'browser';
}
