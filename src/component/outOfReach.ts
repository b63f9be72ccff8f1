/** Screen readers of phones turn the pages of a row themselves. */
export const outOfReach = (_isOut: boolean) => undefined;
