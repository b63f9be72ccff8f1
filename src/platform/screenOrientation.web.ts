/** Pages can't rotate a browser's window. */
export const screenOrientation = { toLandscape() {}, toPortrait() {} };
