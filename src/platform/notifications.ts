interface NotificationHandlers {
  onDeviceToken: (token: string) => void;
  /** Called when the user taps a local notification, not a push. */
  onOpened: () => void;
}

/** Whether the user can turn on push notifications. Browsers get none. */
export const hasNotifications: boolean = false;

export async function startNotifications(_handlers: NotificationHandlers) {}

export async function askForNotifications() {}

export const areNotificationsOn = async () => false;
