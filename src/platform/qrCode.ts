import { Camera } from 'expo-camera';
import { File } from 'expo-file-system';
import { ImageManipulator } from 'expo-image-manipulator';
import { decode } from 'jpeg-js';
import jsQR from 'jsqr';

/** In pixels. Larger pictures are scaled down, which saves time but loses very small codes. */
const MAX_SIDE = 1000;

/** Resolves with the text of a QR code in the photo, if there is one. */
export async function readCodeOfPhoto(uri: string): Promise<string | undefined> {
  try {
    return (await Camera.scanFromURLAsync(uri, ['qr']))[0]?.data;
  } catch {
    // Android's reader fails on phones without the Play Store.
    return readPixels(uri);
  }
}

async function readPixels(uri: string) {
  const size = { maxWidth: MAX_SIDE, maxHeight: MAX_SIDE };
  const image = await ImageManipulator.manipulate(uri, size).renderAsync();
  const jpeg = new File((await image.saveAsync({ compress: 0.8 })).uri);
  const { data, width, height } = decode(await jpeg.bytes(), { useTArray: true });
  jpeg.delete();
  return jsQR(new Uint8ClampedArray(data), width, height)?.data;
}
