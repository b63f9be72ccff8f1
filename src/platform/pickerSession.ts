import { File, Paths } from 'expo-file-system';

const mark = () => new File(Paths.cache, 'filesAwaited');

/**
 * Whether the camera, album or file picker is open. If Android ends the app meanwhile, this is still set at
 * the next start.
 */
export const pickerSession = {
  isSet: () => mark().exists,
  clear() {
    if (mark().exists) mark().delete();
  },
  /** Resolves with undefined if a picker is already open: a second one would never respond. */
  async during<Choice>(choose: () => Promise<Choice>) {
    if (mark().exists) return undefined;
    mark().create({ overwrite: true });
    try {
      return await choose();
    } finally {
      pickerSession.clear();
    }
  },
};
