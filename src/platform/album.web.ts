import { type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker';
import type { Photo, PhotoOptions } from './album';
import { remember } from './calls';
import { fetchFile } from './fetchFile';
import { offerDownload } from './files.web';

export type { Photo, PhotoOptions };

export const photosOf = async ({ assets }: ImagePickerResult, _quality: number): Promise<Photo[]> =>
  (assets ?? []).map(({ uri, fileSize = 0 }) => ({ uri, size: fileSize }));

/** The user chooses files. */
export async function pickPhotos({ quality, limit }: PhotoOptions & { limit: number }) {
  remember('album', 'pickPhotos', limit);
  const result = await launchImageLibraryAsync({ mediaTypes: 'images', allowsMultipleSelection: limit > 1 });
  return photosOf(result, quality);
}

/** Drawings become photos, since few albums can hold them. */
async function photoFrom(content: Blob) {
  if (!content.type.startsWith('image/svg')) return content;
  const image = new Image();
  image.src = URL.createObjectURL(content);
  await image.decode();
  const canvas = new OffscreenCanvas(image.naturalWidth, image.naturalHeight);
  canvas.getContext('2d')?.drawImage(image, 0, 0);
  URL.revokeObjectURL(image.src);
  return canvas.convertToBlob();
}

/** The picture becomes a download. */
export async function saveToAlbum(picture: string, signal?: AbortSignal) {
  remember('album', 'saveToAlbum', picture);
  const { bytes, type } = await fetchFile({ url: picture, signal });
  const content = await photoFrom(new Blob([bytes], { type }));
  return offerDownload(content, `image.${content.type.split('/')[1]}`);
}
