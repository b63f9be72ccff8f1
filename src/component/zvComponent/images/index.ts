import loading from '../../../../assets/images/loading.gif';
import type { featureDrawings } from './features';
import { kit, start } from './start';
import { type ImageSource, lazyImages } from './svg';

export type { ImageSource } from './svg';

export type AppImageKey = keyof typeof start | keyof typeof featureDrawings;

/**
 * The pictures that are built into the app. Those of the features are there once `features` is loaded, as the pages
 * behind the login do; what the start and the login page show belongs to `start`.
 */
export const AppImages = lazyImages(start) as Readonly<Record<AppImageKey, ImageSource>>;

/** The pictures of the component kit's own parts. */
export const KitImages = lazyImages({ ...kit, loading: () => loading });
