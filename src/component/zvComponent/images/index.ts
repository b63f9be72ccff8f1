import loading from '../../../../assets/images/loading.gif';
import type { featureDrawings } from './features';
import { kit, start } from './start';
import { type ImageSource, lazyImages } from './svg';

export type { ImageSource } from './svg';

export type AppImageKey = keyof typeof start | keyof typeof featureDrawings;

/**
 * The app's built-in pictures. At first, only those in `start` are there. The module `features` adds the
 * others when it loads.
 */
export const AppImages = lazyImages(start) as Readonly<Record<AppImageKey, ImageSource>>;

export const KitImages = lazyImages({ ...kit, loading: () => loading });
