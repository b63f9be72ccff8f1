/** A browser keeps its window. */
export const screenOrientation = { toLandscape() {}, toPortrait() {} };
