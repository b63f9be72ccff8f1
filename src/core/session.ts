import { push } from '@/platform/push';
import { AppStorage } from './AppStorage';
import { emit } from './events';

/** What the next login needs stays: the account name and what is to be told about it, the device's token, the tab. */
export function endSession() {
  emit('sessionEnd');
  const loginName = AppStorage.get('loginName');
  const IOSDeviceToken = AppStorage.get('IOSDeviceToken');
  const currentTabPageName = AppStorage.get('currentTabPageName');
  const loginNotice = AppStorage.get('loginNotice');
  AppStorage.clear();
  if (loginName) AppStorage.save('loginName', loginName);
  if (IOSDeviceToken) AppStorage.save('IOSDeviceToken', IOSDeviceToken);
  if (currentTabPageName) AppStorage.save('currentTabPageName', currentTabPageName);
  if (loginNotice) AppStorage.save('loginNotice', loginNotice);
  push.deleteAlias().catch(() => undefined);
  push.setBadge(0);
  AppStorage.save('Agree', true);
}
