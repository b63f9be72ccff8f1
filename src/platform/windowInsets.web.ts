/** A browser's bars don't cover the page. */
export const windowInsets = { top: 0, bottom: 0 };
