/** Not needed on phones: their screen readers scroll the row themselves. */
export const outOfReach = (_isOut: boolean) => undefined;
