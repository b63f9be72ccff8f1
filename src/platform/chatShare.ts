import { callNative } from './nativeModule';

const MODULE = 'WeChatModule';

/** A card that opens an estate's page inside the chat app. */
export interface MiniProgramShareCard {
  title: string;
  description: string;
  /** The account of the mini-program. */
  userName: string;
  /** Opened where the mini-program can't be shown. */
  webpageUrl: string;
  thumbImageUrl: string;
  path: string;
  scene: ChatScene;
  /** 0 released, 1 in development, 2 on trial. */
  miniProgramType: 0 | 1 | 2;
}

/** 0: a chat; 1: the feed that all friends see. */
export type ChatScene = 0 | 1;

export type ChatContent = 'miniProgram' | 'image' | 'text';

/** Shares to the chat app, which counts as not installed if the build lacks its native module. */
export const chatShare = {
  /** Shown if the chat app can't be used. */
  missingText: '您尚未安装微信',
  async register(appId: string, universalLink: string) {
    await callNative(MODULE, 'registerApp', appId, universalLink);
  },
  /** Only the browser version uses `_content`. */
  isInstalled: async (_content: ChatContent) => (await callNative(MODULE, 'isWXAppInstalled')) === true,
  async shareMiniProgram(card: MiniProgramShareCard) {
    await callNative(MODULE, 'shareMiniProgram', card);
  },
  /** `imageUrl` is from `captureView`. Resolves with `false` if a browser downloaded the picture instead. */
  async shareImage(image: { imageUrl: string; scene: ChatScene }) {
    await callNative(MODULE, 'shareImage', image);
    return true;
  },
  async shareText(message: { text: string; scene: ChatScene }) {
    await callNative(MODULE, 'shareText', message);
  },
};

export type ChatShare = typeof chatShare;
