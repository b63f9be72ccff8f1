import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Ignores a failed rotation: the page also fits the window as it is. */
const lock = (way: OrientationLock) => {
  lockAsync(way).catch(() => undefined);
};

/** Each returns the function that ends it. */
export const screenOrientation = {
  toLandscape() {
    lock(OrientationLock.LANDSCAPE_LEFT);
    return () => lock(OrientationLock.PORTRAIT_UP);
  },
  /** Gives documents and photos more room on computers. */
  widenFrame: () => () => undefined,
};
