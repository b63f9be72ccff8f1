import { callNative } from './nativeModule';

/** The push service. Without its native module a build simply receives no notifications. */
export const push = {
  init: () => callNative('JPushModule', 'init'),
  setAlias: (alias: string) => callNative('JPushModule', 'setAlias', { sequence: 0, alias }),
  async deleteAlias() {
    await callNative('JPushModule', 'deleteAlias', { sequence: 0 });
  },
};
