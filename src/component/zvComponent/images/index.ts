import loading from '../../../../assets/images/loading.gif';
import progress from '../../../../assets/images/progress.gif';
import redPacketOpen from '../../../../assets/images/redPacketOpen.gif';
import { start } from './start';
import { lazyImages } from './svg';

export type { ImageSource } from './svg';

const files = {
  progressGifIcon: () => progress,
  registerRedPacketOpenGif: () => redPacketOpen,
};

/** The pictures that are built into the app. Most of their files are read after the start. */
export const AppImages = lazyImages(
  () => start,
  () => files,
  () => (require('./common') as typeof import('./common')).common,
  () => (require('./home') as typeof import('./home')).home,
  () => (require('./house') as typeof import('./house')).house,
  () => (require('./account') as typeof import('./account')).account,
  () => (require('./orders') as typeof import('./orders')).orders,
  () => (require('./office') as typeof import('./office')).office,
  () => (require('./points') as typeof import('./points')).points,
);

export type AppImageKey = keyof typeof AppImages;

/** The pictures of the component kit's own parts. */
export const KitImages = lazyImages(
  () => ({ loading: () => loading }),
  () => (require('./common') as typeof import('./common')).kit,
);
