import loading from '../../../../assets/images/loading.gif';
import type { featureDrawings } from './features';
import { kit, start } from './start';
import { type ImageSource, lazyImages } from './svg';

export type { ImageSource } from './svg';

export type AppImageKey = keyof typeof start | keyof typeof featureDrawings;

/**
 * The app's built-in pictures: at first only those in `start`, for the launch and the login page. Loading the
 * module `features`, as the pages behind the login do, adds the others.
 */
export const AppImages = lazyImages(start) as Readonly<Record<AppImageKey, ImageSource>>;

export const KitImages = lazyImages({ ...kit, loading: () => loading });
