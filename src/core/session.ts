import { push } from '@/platform/push';
import { AppStorage } from './AppStorage';
import { emit } from './events';

/**
 * Kept for the next login: the account name, a notice for the login page, the iPhone's push token, the
 * selected tab, and submissions without a response.
 */
const kept = ['loginName', 'loginNotice', 'IOSDeviceToken', 'currentTabPageName', 'unanswered'] as const;

let endedSessions = 0;

/** Identifies the session with this token, by default the current one. The next session may get the same token. */
export const sessionKey = (token = AppStorage.get('userToken')) => `${endedSessions} ${token}`;

export function endSession() {
  emit('sessionEnd');
  const values = kept.map((key) => [key, AppStorage.get(key)] as const);
  AppStorage.clear();
  for (const [key, value] of values) AppStorage.save(key, value ?? undefined);
  push.deleteAlias().catch(() => undefined);
  push.setBadge(0);
  AppStorage.save('Agree', true);
  endedSessions += 1;
}
