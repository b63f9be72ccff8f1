interface NotificationHandlers {
  onDeviceToken: (token: string) => void;
  /** Called when the user taps a local notification, not a push. */
  onOpened: () => void;
}

/** Only phones need this: a browser shows no notifications for a closed page. */
export async function startNotifications(_handlers: NotificationHandlers) {}

export async function askForNotifications() {}

export const areNotificationsOn = async () =>
  typeof Notification !== 'undefined' && Notification.permission === 'granted';
