interface NotificationHandlers {
  onDeviceToken: (token: string) => void;
  /** Called when the user taps a local notification, not a push. */
  onOpened: () => void;
}

/** Does nothing in browsers, which get no push notifications. */
export async function startNotifications(_handlers: NotificationHandlers) {}

export async function askForNotifications() {}

export const areNotificationsOn = async () =>
  typeof Notification !== 'undefined' && Notification.permission === 'granted';
