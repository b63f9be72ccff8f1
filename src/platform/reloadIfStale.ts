/** A browser may still run the last release, whose files are gone. On phones they come with the app. */
export const reloadIfStale = async () => false;
