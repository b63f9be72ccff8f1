import type * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';
import type { startNotifications as start } from './notifications';

export const hasNotifications = true;

export const startNotifications: typeof start = async ({ onDeviceToken, onOpened }) => {
  const service = await import('expo-notifications');

  const opened = new Set<string>();
  const open = ({ notification: { date, request } }: Notifications.NotificationResponse) => {
    // The push service itself reports taps on its notifications.
    const isRemote = request.trigger && 'type' in request.trigger && request.trigger.type === 'push';
    const id = `${request.identifier} ${date}`;
    if (isRemote || opened.has(id)) return;
    opened.add(id);
    onOpened();
  };
  service.addNotificationResponseReceivedListener(open);
  // The listener misses a tap that started the app.
  const first = service.getLastNotificationResponse();
  if (first) open(first);

  let hasToken = false;
  service.addPushTokenListener(({ data }) => {
    hasToken = true;
    onDeviceToken(data);
  });
  /** Repeated until a token arrives: asking fails without a connection. Needs no permission from the user. */
  const askForToken = () => {
    if (!hasToken) service.getDevicePushTokenAsync().catch(() => undefined);
  };
  AppState.addEventListener('change', (state) => {
    if (state === 'active') askForToken();
  });
  askForToken();
  await service.requestPermissionsAsync();
};

export async function askForNotifications() {
  // Nothing to do: `startNotifications` has already asked for the permission.
}

export async function areNotificationsOn() {
  const service = await import('expo-notifications');
  return (await service.getPermissionsAsync()).granted;
}
