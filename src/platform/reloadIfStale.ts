/**
 * Only browsers may still run a release whose files are gone from the server. Phones have all files in the
 * app.
 */
export const reloadIfStale = async () => false;
