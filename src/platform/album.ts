import { File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker';
import { Asset } from 'expo-media-library';
import { remember } from './calls';
import { startPatience } from './patience';

export interface Photo {
  uri: string;
  /** In bytes. */
  size: number;
}

export interface PhotoOptions {
  /** Of the JPEG compression, from 0 to 1. */
  quality: number;
}

/** Every photo leaves the phone as a JPEG file, whatever the camera or the album stores. */
async function photoOf({ uri, mimeType }: ImagePickerAsset, compress: number): Promise<Photo> {
  // Android's picker tells the size that the photo has in the album, before it was compressed.
  if (mimeType === 'image/jpeg') return { uri, size: new File(uri).size };
  const image = await ImageManipulator.manipulate(uri).renderAsync();
  const jpeg = await image.saveAsync({ format: SaveFormat.JPEG, compress });
  new File(uri).delete();
  return { uri: jpeg.uri, size: new File(jpeg.uri).size };
}

export const photosOf = ({ assets }: ImagePickerResult, quality: number) =>
  Promise.all((assets ?? []).map((asset) => photoOf(asset, quality)));

/** Lets the user choose up to `limit` photos; an empty list when the choice is cancelled. */
export async function pickPhotos({ quality, limit }: PhotoOptions & { limit: number }) {
  remember('album', 'pickPhotos', limit);
  const result = await launchImageLibraryAsync({
    mediaTypes: 'images',
    quality,
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    orderedSelection: true,
  });
  return photosOf(result, quality);
}

/** Puts a picture, a file or an address, into the photo album. Resolves with the address it has there. */
export async function saveToAlbum(picture: string, session?: AbortSignal) {
  remember('album', 'saveToAlbum', picture);
  if (!/^https?:/i.test(picture)) return addToAlbum(picture);
  const { signal, renew: onProgress, end } = startPatience(session);
  const options = { idempotent: true, signal, onProgress };
  const copy = await File.downloadFileAsync(picture, Paths.cache, options).finally(end);
  try {
    return await addToAlbum(copy.uri);
  } finally {
    copy.delete();
  }
}

const addToAlbum = async (file: string) => (await Asset.create(file)).id;
