import { logPlatformCall } from './calls';
import type { ChatScene, ChatShare, MiniProgramShareCard } from './chatShare';
import { offerDownload } from './files.web';

export type { ChatContent, ChatScene, ChatShare, MiniProgramShareCard } from './chatShare';

const hasShareSheet = () => 'share' in navigator;

async function openShareSheet(content: ShareData) {
  try {
    await navigator.share(content);
  } catch (error) {
    // The user has closed the sheet, which is no failure.
    if ((error as Error).name !== 'AbortError') throw error;
  }
}

/**
 * In a browser its own share sheet leads to the chats. Without one, as on each page without https, a picture becomes a
 * download.
 */
export const chatShare: ChatShare = {
  missingText: '当前浏览器不支持分享到微信',

  async register(appId, universalLink) {
    logPlatformCall('chatShare', 'register', appId, universalLink);
  },

  isInstalled: async (content) => content === 'image' || hasShareSheet(),

  async shareMiniProgram(card: MiniProgramShareCard) {
    logPlatformCall('chatShare', 'shareMiniProgram', card);
    const { title, description: text, webpageUrl, path } = card;
    // The query tells the web page, too, which estate is meant.
    await openShareSheet({ title, text, url: webpageUrl + path.slice(path.indexOf('?')) });
  },

  async shareImage({ imageUrl, scene }) {
    logPlatformCall('chatShare', 'shareImage', scene);
    const content = await (await fetch(imageUrl)).blob();
    const name = `poster.${content.type.split('/')[1]}`;
    const files = [new File([content], name, { type: content.type })];
    const canShare = hasShareSheet() && navigator.canShare?.({ files }) === true;
    if (canShare) await openShareSheet({ files });
    else offerDownload(content, name);
    return canShare;
  },

  async shareText({ text, scene }: { text: string; scene: ChatScene }) {
    logPlatformCall('chatShare', 'shareText', text, scene);
    await openShareSheet({ text });
  },
};
