import { File, Paths } from 'expo-file-system';

const mark = () => new File(Paths.cache, 'photosAwaited');

/** Whether the camera or the album is open. Where Android ends the app meanwhile, its next start finds it still so. */
export const photosAwaited = {
  isSet: () => mark().exists,
  set: () => mark().create({ overwrite: true }),
  clear() {
    if (mark().exists) mark().delete();
  },
};
