/** Not needed in browsers: keys work, and the content is labelled. */
export const turnAccess = () => undefined;
