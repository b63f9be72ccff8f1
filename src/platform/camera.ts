import { launchCameraAsync } from 'expo-image-picker';
import { type Photo, type PhotoOptions, photosOf } from './album';
import { remember } from './calls';

/** Takes one photo. Resolves with nothing when the user cancels. */
export async function takePhoto({ quality }: PhotoOptions): Promise<Photo | undefined> {
  remember('camera', 'takePhoto');
  return (await photosOf(await launchCameraAsync({ mediaTypes: 'images', quality }), quality))[0];
}
