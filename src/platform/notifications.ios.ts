import type * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';
import type { startNotifications as start } from './notifications';

export const startNotifications: typeof start = async ({ onDeviceToken, onOpened }) => {
  const service = await import('expo-notifications');

  const opened = new Set<string>();
  const open = ({ notification: { date, request } }: Notifications.NotificationResponse) => {
    // The push service reports its own notifications.
    const isRemote = request.trigger && 'type' in request.trigger && request.trigger.type === 'push';
    const id = `${request.identifier} ${date}`;
    if (isRemote || opened.has(id)) return;
    opened.add(id);
    onOpened();
  };
  service.addNotificationResponseReceivedListener(open);
  // The tap that started the app came before anybody listened.
  const first = service.getLastNotificationResponse();
  if (first) open(first);

  let hasToken = false;
  service.addPushTokenListener(({ data }) => {
    hasToken = true;
    onDeviceToken(data);
  });
  /** Without a connection there is none. The system gives it whether or not the user allows notifications. */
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
  // Setting them up has asked already.
}

export async function areNotificationsOn() {
  const service = await import('expo-notifications');
  return (await service.getPermissionsAsync()).granted;
}
