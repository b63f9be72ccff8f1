/*
 * Merges the picture records into one, where a later spread wins if a key repeats, and hands the
 * result to `lazyImages` together with `AppImages`. This happens on import, so importing the
 * module is enough.
 */
import progress from '../../../../assets/images/progress.gif';
import redPacketOpen from '../../../../assets/images/redPacketOpen.gif';
import { account } from './account';
import { common } from './common';
import { home } from './home';
import { house } from './house';
import { AppImages } from './index';
import { office } from './office';
import { orders } from './orders';
import { points } from './points';
import { lazyImages } from './svg';

/** The pictures that the launch page and the login page don't need. */
export const featureDrawings = {
  ...common,
  ...house,
  ...home,
  ...office,
  ...orders,
  ...account,
  ...points,
  // Wrapped in a function so that the imported GIF is called for like the drawings.
  progressGifIcon: () => progress,
  registerRedPacketOpenGif: () => redPacketOpen,
};

lazyImages(featureDrawings, AppImages);
