interface NotificationHandlers {
  onDeviceToken: (token: string) => void;
  /** The user has tapped a local notification, not a push. */
  onOpened: () => void;
}

/** Sets up notifications on phones. A browser shows none for a closed page. */
export async function startNotifications(_handlers: NotificationHandlers) {}

export async function askForNotifications() {}

export const areNotificationsOn = async () =>
  typeof Notification !== 'undefined' && Notification.permission === 'granted';
