import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** The app's temporary files, mostly pictures. */
export const appCache = {
  /** In bytes. */
  getCacheDirSize: async () => new Directory(Paths.cache).size ?? 0,

  async clearCacheDir() {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
    for (const entry of new Directory(Paths.cache).list()) {
      // Continues after a file that can't be deleted.
      try {
        entry.delete();
      } catch {}
    }
  },
};
