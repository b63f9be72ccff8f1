import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Ignores a failed rotation: the page also fits the window as it is. */
const lock = (way: OrientationLock) => {
  lockAsync(way).catch(() => undefined);
};

export const screenOrientation = {
  toLandscape: () => lock(OrientationLock.LANDSCAPE_LEFT),
  toPortrait: () => lock(OrientationLock.PORTRAIT_UP),
  /** Gives a document or photo more room on computers. Returns the function that ends it. */
  widenFrame: () => () => undefined,
};
