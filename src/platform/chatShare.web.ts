import { logPlatformCall } from './calls';
import type { ChatScene, ChatShare, MiniProgramShareCard } from './chatShare';
import { offerDownload } from './files.web';

export type { ChatContent, ChatScene, ChatShare, MiniProgramShareCard } from './chatShare';

const hasShareSheet = () => 'share' in navigator;

async function openShareSheet(content: ShareData) {
  try {
    await navigator.share(content);
  } catch (error) {
    // Closing the sheet is no failure.
    if ((error as Error).name !== 'AbortError') throw error;
  }
}

/**
 * Opens the browser's share sheet, which offers the chat app. Pictures that can't be shared, as on pages
 * without https, are downloaded.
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
    // Shares the web page instead of the mini-program, with the query from `path`.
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
