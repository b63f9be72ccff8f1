/** Browsers have keys for it, and what is inside has names. */
export const turnAccess = () => undefined;
