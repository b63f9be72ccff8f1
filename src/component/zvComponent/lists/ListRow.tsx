/** Not needed on phones: screen readers follow the rows' positions on the screen. */
export const ListRow = undefined;
