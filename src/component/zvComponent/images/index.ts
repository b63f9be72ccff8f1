import loading from '../../../../assets/images/loading.gif';
import type { featureDrawings } from './features';
import { kit, start } from './start';
import { type ImageSource, lazyImages } from './svg';

export type { ImageSource } from './svg';

export type AppImageKey = keyof typeof start | keyof typeof featureDrawings;

const images = lazyImages(start);

/**
 * The pictures that are built into the app. Those of the features come with the pages behind the login; what the
 * start and the login page show belongs to `start`.
 */
export const AppImages = images as Readonly<Record<AppImageKey, ImageSource>>;

export const addFeatureImages = (drawings: typeof featureDrawings) => lazyImages(drawings, images);

/** The pictures of the component kit's own parts. */
export const KitImages = lazyImages({ ...kit, loading: () => loading });
