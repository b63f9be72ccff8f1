/** Phones need no `ListRow`: their screen readers follow the rows' positions on the screen. */
export const ListRow = undefined;
