/** Not needed in browsers: arrow keys turn wheels and pagers, whose content has labels. */
export const turnAccess = () => undefined;
