import { callNative } from './nativeModule';

/** The push service. Without its native module a build simply receives no notifications. */
export const push = {
  init: () => callNative('JPushModule', 'init'),
  setAlias: (alias: string) => callNative('JPushModule', 'setAlias', { sequence: 0, alias }),
  /** The number on the app's icon. */
  setBadge: (badge: number) => callNative('JPushModule', 'setBadge', { badge, appBadge: badge }),
  async deleteAlias() {
    await callNative('JPushModule', 'deleteAlias', { sequence: 0 });
  },
};
