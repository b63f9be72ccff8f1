/** Not needed in browsers: there, arrow keys turn wheels and pagers, and their content has labels. */
export const turnAccess = () => undefined;
