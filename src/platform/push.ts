import { NativeModules } from 'react-native';
import { callNative, onNative } from './nativeModule';

export interface PushNotification {
  /** `notificationOpened` once the user has tapped the notification. */
  notificationEventType?: string;
  extras?: object;
}

/** The push service. Without its native module, a build receives no notifications. */
export const push = {
  isInstalled: () => !!NativeModules.JPushModule,
  init: () => callNative('JPushModule', 'init'),
  onNotification: (handler: (notification: PushNotification) => void) =>
    onNative('JPushModule', 'NotificationEvent', handler),
  setAlias: (alias: string) => callNative('JPushModule', 'setAlias', { sequence: 0, alias }),
  /** Sets the number on the app's icon. */
  setBadge: (badge: number) => callNative('JPushModule', 'setBadge', { badge, appBadge: badge }),
  async deleteAlias() {
    await callNative('JPushModule', 'deleteAlias', { sequence: 0 });
  },
};
