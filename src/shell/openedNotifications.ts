import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import { startNotifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { prepareMainTab } from './features';
import { saveDeviceToken } from './pushRegistration';

/** In this time the main tabs come to the front. */
const TABS_MS = 500;

/** Whoever opens a notification wants to read the message. */
async function openMessages() {
  if (!(await AppStorage.getUserToken())) return;
  await prepareMainTab();
  emit('notificationOpened');
  // The tap on it was none on a list that still scrolls.
  NavigationService.enablePushAction();
  // The launch picture would open the tabs anew when its time is over.
  if (navigationRef.getRootState()?.routes.at(-1)?.name === 'LoginSwiper')
    NavigationService.resetToMainTabPage();
  else NavigationService.goPage({}, 'MainTab');
  setTimeout(() => emit('switchToMessagePage'), TABS_MS);
}

const open = () => {
  openMessages().catch(() => undefined);
};

export async function receiveNotifications() {
  push.init();
  push.onNotification(({ notificationEventType, extras }) => {
    emit('ChangeUnreadNum');
    if (notificationEventType === 'notificationOpened' && extras) open();
  });
  await startNotifications({
    onDeviceToken: saveDeviceToken,
    onOpened: open,
  });
}
