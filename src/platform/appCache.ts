import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** What the app has put aside and can get again, the pictures above all. */
export const appCache = {
  /** In bytes. */
  getCacheDirSize: async () => new Directory(Paths.cache).size ?? 0,

  async clearCacheDir() {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
    for (const entry of new Directory(Paths.cache).list()) {
      // What is being written at this moment stays.
      try {
        entry.delete();
      } catch {}
    }
  },
};
