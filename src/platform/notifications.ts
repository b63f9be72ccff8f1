interface NotificationHandlers {
  onDeviceToken: (token: string) => void;
  /** The user has tapped a notification that the phone itself had shown. */
  onOpened: () => void;
}

/** Sets up the phone's own notifications. A browser has none for a page that isn't open. */
export async function startNotifications(_handlers: NotificationHandlers) {}

export async function askForNotifications() {}

export const areNotificationsOn = async () =>
  typeof Notification !== 'undefined' && Notification.permission === 'granted';
