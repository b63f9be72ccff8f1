import { useEffect } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { useAppEvent } from '@/core/hooks';
import { askForNotifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { vendorPushChannel } from '@/platform/vendorPushChannel';
import { startActions } from '@/store/startActions';

/** A vendor may issue its token before the login. The login then registers the phone. */
const sendRegistration = () => {
  if (AppStorage.get('userToken')) startActions.registerPushNotification().catch(() => undefined);
};

/** At the app's start, registers the phone of a user who is still logged in. */
export function registerPhone() {
  // `register` only requests a token. Once that arrives, `saveToken` registers the phone.
  if (vendorPushChannel.tokenKey()) vendorPushChannel.register();
  else sendRegistration();
}

function saveToken(token: string) {
  const key = vendorPushChannel.tokenKey();
  if (key) AppStorage.save(key, token);
  sendRegistration();
}

/** Saves an iPhone's push token and, if a user is logged in, sends it to the backend. */
export function saveDeviceToken(token: string) {
  AppStorage.save('IOSDeviceToken', token);
  sendRegistration();
}

/** Registers an Android phone when a user logs in, and again whenever its vendor issues a new token. */
export function usePushRegistration() {
  useAppEvent('registerAndriodPush', ({ userId }) => {
    push.setAlias(userId);
    vendorPushChannel.turnOn();
    vendorPushChannel.register(userId);
  });
  useAppEvent('registerDevicePush', sendRegistration);
  useAppEvent('notificationPermission', () => {
    askForNotifications().catch(() => undefined);
  });
  useEffect(() => vendorPushChannel.onToken(saveToken), []);
}
