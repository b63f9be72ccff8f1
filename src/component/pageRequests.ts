import { config } from '@/core/config';
import { isWebAddress } from '@/utils/isWebAddress';

const hostOf = (url: string) => /^https?:\/\/([^/?#]+)/i.exec(url)?.[1]?.toLowerCase();

const ownHosts = [...Object.values(config.getDomain()), config.CONSUMER_HOST, config.DOWNLOAD_PAGE].map(
  hostOf,
);

/**
 * Returns where a link or redirect of an in-app web page opens; undefined if it may not open, such as a call,
 * message or payment. `opened` is the first page's address: links to its host and to the app's own hosts stay
 * in the page. While the first page loads, and for frames, it is undefined: any web address stays there.
 */
export function placeFor(url: string, opened?: string): 'page' | 'browser' | undefined {
  if (/^about:/i.test(url)) return 'page';
  if (!isWebAddress(url)) return undefined;
  const host = hostOf(url);
  return !opened || host === hostOf(opened) || ownHosts.includes(host) ? 'page' : 'browser';
}
