/** A browser gets the new version with the page. */
export const getNewVersion = async (_url: string): Promise<unknown> => location.reload();
