/** Not needed here: keys work, and the content is labelled. */
export const turnAccess = () => undefined;
