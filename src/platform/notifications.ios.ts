import type * as Notifications from 'expo-notifications';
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

  const { granted } = await service.requestPermissionsAsync();
  if (granted) onDeviceToken((await service.getDevicePushTokenAsync()).data);
};

export async function askForNotifications() {
  // Setting them up has asked already.
}

export async function areNotificationsOn() {
  const service = await import('expo-notifications');
  return (await service.getPermissionsAsync()).granted;
}
