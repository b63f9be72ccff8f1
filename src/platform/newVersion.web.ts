/** Reloading the page loads the new version. */
export const getNewVersion = async (_url: string): Promise<unknown> => location.reload();
