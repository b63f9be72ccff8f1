import { callNative } from './nativeModule';

const MODULE = 'WeChatModule';

/** An estate's page inside the chat app, as the card that opens it. */
export interface MiniProgramShareCard {
  title: string;
  description: string;
  /** The account of the mini-program. */
  userName: string;
  /** Opens where the chat app can't show the mini-program. */
  webpageUrl: string;
  thumbImageUrl: string;
  path: string;
  scene: ChatScene;
  /** 0 released, 1 in development, 2 on trial. */
  miniProgramType: 0 | 1 | 2;
}

/** 0 a chat, 1 the page of news that all friends see. */
export type ChatScene = 0 | 1;

export type ChatContent = 'miniProgram' | 'image' | 'text';

/** Sharing into the chat app. Without its native module a build takes the app for not installed. */
export const chatShare = {
  /** Said where it isn't installed. */
  missingText: '您尚未安装微信',
  async register(appId: string, universalLink: string) {
    await callNative(MODULE, 'registerApp', appId, universalLink);
  },
  /** On a phone one answer holds for every kind of content. */
  isInstalled: async (_content: ChatContent) => (await callNative(MODULE, 'isWXAppInstalled')) === true,
  async shareMiniProgram(card: MiniProgramShareCard) {
    await callNative(MODULE, 'shareMiniProgram', card);
  },
  /** `imageUrl` is the address of a file. Resolves with `false` if a browser could only download it. */
  async shareImage(image: { imageUrl: string; scene: ChatScene }) {
    await callNative(MODULE, 'shareImage', image);
    return true;
  },
  async shareText(message: { text: string; scene: ChatScene }) {
    await callNative(MODULE, 'shareText', message);
  },
};

export type ChatShare = typeof chatShare;
