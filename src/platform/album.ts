import { File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Asset } from 'expo-media-library';
import { logPlatformCall } from './calls';
import { startIdleTimeout } from './idleTimeout';
import { pickerSession } from './pickerSession';

export interface Photo {
  uri: string;
  /** In bytes. */
  size: number;
}

export interface PhotoOptions {
  /**
   * Covers the page, and returns the function that uncovers it. Phones read photos for seconds after the
   * picker has closed, and the user must not submit a form meanwhile.
   */
  cover?: () => () => void;
}

async function pick({ cover }: PhotoOptions, launch: () => Promise<ImagePickerResult>): Promise<Photo[]> {
  const result = await pickerSession.during(() => {
    const uncover = cover?.();
    return launch().finally(uncover);
  });
  return (result?.assets ?? []).map(({ uri, fileSize }) => ({ uri, size: fileSize ?? new File(uri).size }));
}

/** Takes one photo. Resolves with undefined if the user cancels. */
export async function takePhoto(options: PhotoOptions): Promise<Photo | undefined> {
  logPlatformCall('camera', 'takePhoto');
  return (await pick(options, () => launchCameraAsync({ mediaTypes: 'images' })))[0];
}

/** Lets the user choose up to `limit` photos. Resolves with an empty array if they cancel. */
export function pickPhotos({ limit, ...options }: PhotoOptions & { limit: number }) {
  logPlatformCall('album', 'pickPhotos', limit);
  return pick(options, () =>
    launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: true,
      // Keeps the photos' format: `preparePhoto` converts them later, one by one.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Current,
    }),
  );
}

/** In pixels. Enough to read a photographed page of text. */
const LONGEST_SIDE = 2048;

/** Before an upload, converts a photo to a JPEG of at most `LONGEST_SIDE`. Deletes the file at `uri`. */
export async function preparePhoto({ uri }: Photo, quality: number): Promise<Photo> {
  const size = { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE };
  const image = await ImageManipulator.manipulate(uri, size).renderAsync();
  const jpeg = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  new File(uri).delete();
  return { uri: jpeg.uri, size: new File(jpeg.uri).size };
}

/** Saves the picture at a file or web address to the photo album. */
export async function saveToAlbum(picture: string, session?: AbortSignal) {
  logPlatformCall('album', 'saveToAlbum', picture);
  if (!/^https?:/i.test(picture)) return addToAlbum(picture);
  const { signal, renew: onProgress, end } = startIdleTimeout(session);
  const options = { idempotent: true, signal, onProgress };
  const copy = await File.downloadFileAsync(picture, Paths.cache, options).finally(end);
  try {
    return await addToAlbum(copy.uri);
  } finally {
    copy.delete();
  }
}

const addToAlbum = async (file: string) => (await Asset.create(file)).id;
