import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import { startNotifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { prepareMainTab } from './features';
import { saveDeviceToken } from './pushRegistration';

/** Time for the main tabs to open. */
const TABS_MS = 500;

/** Opens the messages when the user taps a notification. */
async function openMessages() {
  if (!(await AppStorage.getUserToken())) return;
  await prepareMainTab();
  emit('notificationOpened');
  // Right after a scroll, no page can be opened. A tapped notification must open one anyway.
  NavigationService.enablePushAction();
  // Replaces the launch page, whose countdown would open the tabs again.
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
