/** All caches that scripts can open. The browser's own cache of pictures isn't one of them. */
const keptCaches = async () => Promise.all((await names()).map((name) => caches.open(name)));

/** Pages without https have no `caches`. */
const names = async () => ('caches' in globalThis ? caches.keys() : []);

export const appCache = {
  async getCacheDirSize() {
    const answers = await Promise.all((await keptCaches()).map((cache) => cache.matchAll()));
    const sizes = await Promise.all(answers.flat().map(async (answer) => (await answer.blob()).size));
    return sizes.reduce((sum, size) => sum + size, 0);
  },

  async clearCacheDir() {
    await Promise.all((await names()).map((name) => caches.delete(name)));
  },
};
