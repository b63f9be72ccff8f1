import { Camera } from 'expo-camera';

/** Resolves with the text of a QR code in the picture, if there is one. */
export const readCodeOfPhoto = async (uri: string): Promise<string | undefined> =>
  (await Camera.scanFromURLAsync(uri, ['qr']))[0]?.data;
