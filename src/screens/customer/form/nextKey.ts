/**
 * Returns one above the highest key: 0 and 4 give 5, no rows give 0.
 */
export const nextKey = (rows: readonly { key: number }[]) => Math.max(-1, ...rows.map(({ key }) => key)) + 1;
