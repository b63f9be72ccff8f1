import { File, Paths } from 'expo-file-system';

const mark = () => new File(Paths.cache, 'filesAwaited');

/**
 * Whether the camera, the album or the phone's files are open. Where Android ends the app meanwhile, its next start
 * finds it still so.
 */
export const pickerSession = {
  isSet: () => mark().exists,
  clear() {
    if (mark().exists) mark().delete();
  },
  /** Answers with nothing while one is open: the phone would open a second over it, and never answer for that. */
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
