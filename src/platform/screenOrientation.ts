import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** A phone that can't be turned keeps its window; the page fits into it all the same. */
const lock = (way: OrientationLock) => {
  lockAsync(way).catch(() => undefined);
};

export const screenOrientation = {
  toLandscape: () => lock(OrientationLock.LANDSCAPE_LEFT),
  toPortrait: () => lock(OrientationLock.PORTRAIT_UP),
};
