/** A browser may still run the previous release, whose files are gone. Phones have theirs in the app. */
export const reloadIfStale = async () => false;
