/** Not needed on phones, where the app contains all its files. */
export const reloadIfStale = async (_ask: (reload: () => void) => void) => false;
