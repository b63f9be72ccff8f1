/** A phone's app contains all its files. Only a browser can need files that the server no longer has. */
export const reloadIfStale = async () => false;
