/** A browser keeps its window. */
export const screenTurn = { toLandscape() {}, toPortrait() {} };
