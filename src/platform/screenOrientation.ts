import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** If the rotation fails, the page fits into the unchanged window. */
const lock = (way: OrientationLock) => {
  lockAsync(way).catch(() => undefined);
};

export const screenOrientation = {
  toLandscape: () => lock(OrientationLock.LANDSCAPE_LEFT),
  toPortrait: () => lock(OrientationLock.PORTRAIT_UP),
};
