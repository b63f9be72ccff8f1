import { config } from '@/core/config';
import { isWebAddress } from '@/utils/isWebAddress';

const hostOf = (url: string) => /^https?:\/\/([^/?#]+)/i.exec(url)?.[1]?.toLowerCase();

const ownHosts = [...Object.values(config.getDomain()), config.CONSUMER_HOST, config.DOWNLOAD_PAGE].map(
  hostOf,
);

/**
 * Returns where a link or redirect of an in-app web page opens. `opened` is the first page's address.
 * - 'page': the host of `opened` and the app's own hosts; without `opened`, every web address
 * - 'browser': other web addresses
 * - undefined: refused, such as a call, a message or a payment
 */
export function placeFor(url: string, opened?: string): 'page' | 'browser' | undefined {
  if (/^about:/i.test(url)) return 'page';
  if (!isWebAddress(url)) return undefined;
  const host = hostOf(url);
  return !opened || host === hostOf(opened) || ownHosts.includes(host) ? 'page' : 'browser';
}
