/*
 * Gets photos from the user, checks them and saves pictures, all with browser means. Both pickers
 * pass their result through `photosOf`, which gives an empty list when nothing was chosen. Saving
 * fetches the picture, turns an SVG into a PNG and hands the result to the browser as a download.
 */
import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import type { Photo, PhotoOptions } from './album';
import { logPlatformCall } from './calls';
import { fetchFile } from './fetchFile';
import { offerDownload } from './files.web';

export type { Photo, PhotoOptions };

const photosOf = ({ assets }: ImagePickerResult): Photo[] =>
  (assets ?? []).map(({ uri, fileSize = 0 }) => ({ uri, size: fileSize }));

/**
 * Resolves with undefined after a cancel, as the empty list has no first photo.
 */
export async function takePhoto(_options: PhotoOptions) {
  logPlatformCall('camera', 'takePhoto');
  return photosOf(await launchCameraAsync({ mediaTypes: 'images' }))[0];
}

/** Opens the browser's file picker. */
export async function pickPhotos({ limit }: PhotoOptions & { limit: number }) {
  logPlatformCall('album', 'pickPhotos', limit);
  return photosOf(
    await launchImageLibraryAsync({ mediaTypes: 'images', allowsMultipleSelection: limit > 1 }),
  );
}

/** Rejects files that the browser can't show, such as HEIC photos. */
export const preparePhoto = (photo: Photo, _quality: number) =>
  new Promise<Photo>((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(photo);
    image.onerror = reject;
    image.src = photo.uri;
  });

/** Converts SVGs to PNG, since few albums support them. */
async function photoFrom(content: Blob) {
  if (!content.type.startsWith('image/svg')) return content;
  const image = new Image();
  image.src = URL.createObjectURL(content);
  await image.decode();
  const canvas = document.createElement('canvas');
  // Must follow `decode`, before which the natural size may still be 0.
  Object.assign(canvas, { width: image.naturalWidth, height: image.naturalHeight });
  canvas.getContext('2d')?.drawImage(image, 0, 0);
  URL.revokeObjectURL(image.src);
  // `toBlob` makes a PNG by default, and passes null if the canvas can't be encoded.
  const photo = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
  if (!photo) throw new Error('The drawing is too large');
  return photo;
}

/** Downloads the picture, since browsers have no album. */
export async function saveToAlbum(picture: string, signal?: AbortSignal) {
  logPlatformCall('album', 'saveToAlbum', picture);
  const { bytes, type } = await fetchFile({ url: picture, signal });
  const content = await photoFrom(new Blob([bytes], { type }));
  // The extension comes from the converted content, not from `type`: an `image/svg+xml` picture
  // arrives here as `image/png` and is named `image.png`.
  return offerDownload(content, `image.${content.type.split('/')[1]}`);
}
