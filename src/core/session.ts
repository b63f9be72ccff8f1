import { push } from '@/platform/push';
import { AppStorage } from './AppStorage';
import { emit } from './events';

/** What the next login needs stays: the account name, the device's token, the tab. */
export function endSession() {
  emit('sessionEnd');
  const loginName = AppStorage.get('loginName');
  const IOSDeviceToken = AppStorage.get('IOSDeviceToken');
  const currentTabPageName = AppStorage.get('currentTabPageName');
  AppStorage.clear();
  if (loginName) AppStorage.save('loginName', loginName);
  if (IOSDeviceToken) AppStorage.save('IOSDeviceToken', IOSDeviceToken);
  if (currentTabPageName) AppStorage.save('currentTabPageName', currentTabPageName);
  push.deleteAlias().catch(() => undefined);
  push.setBadge(0);
  AppStorage.save('Agree', true);
}
