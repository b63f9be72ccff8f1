/** A browser keeps its own bars beside the page. */
export const windowInsets = { top: 0, bottom: 0 };
