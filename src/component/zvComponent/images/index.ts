import loading from '../../../../assets/images/loading.gif';
import type { featureDrawings } from './features';
import { kit, start } from './start';
import { type ImageSource, lazyImages } from './svg';

export type { ImageSource } from './svg';

export type AppImageKey = keyof typeof start | keyof typeof featureDrawings;

/**
 * The app's built-in pictures. Those from `features` are available once that module is loaded, which the
 * pages behind the login do. Pictures of the launch and login page belong in `start`.
 */
export const AppImages = lazyImages(start) as Readonly<Record<AppImageKey, ImageSource>>;

/** The pictures of the component kit's own parts. */
export const KitImages = lazyImages({ ...kit, loading: () => loading });
