import loading from '../../../../assets/images/loading.gif';
import progress from '../../../../assets/images/progress.gif';
import redPacketOpen from '../../../../assets/images/redPacketOpen.gif';
import { account } from './account';
import { common, kit } from './common';
import { home } from './home';
import { house } from './house';
import { office } from './office';
import { orders } from './orders';
import { points } from './points';
import { lazyImages } from './svg';

export type { ImageSource } from './svg';

const drawings = {
  ...common,
  ...house,
  ...home,
  ...office,
  ...orders,
  ...account,
  ...points,
  progressGifIcon: () => progress,
  registerRedPacketOpenGif: () => redPacketOpen,
};

export type AppImageKey = keyof typeof drawings;

/** The pictures that are built into the app. */
export const AppImages = lazyImages(drawings);

/** The pictures of the component kit's own parts. */
export const KitImages = lazyImages({ ...kit, loading: () => loading });
