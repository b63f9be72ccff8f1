import { useEffect } from 'react';
import { AppState } from 'react-native';
import { AppApi } from '@/core/AppApi';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { emit, recordKinds } from '@/core/events';
import { useAppEvent } from '@/core/hooks';
import { notifyRecordsChanged } from '@/core/submissions';
import { refreshEnums } from '@/data/login/enums';
import { loadUserData } from '@/data/mine/userData';
import { push } from '@/platform/push';
import { actions } from '@/store/Actions';
import { Device } from '@/utils/Device';

/** Adds the stored city's coordinates, which a city chosen by the user lacks. */
async function completeCity() {
  const city = AppStorage.get('cityData');
  if (!city || (city.gcjLatitude && city.gcjLongitude)) return;
  const found = (await AppApi.getAppCity({ code: currentCityCode() }))?.[0];
  if (!found?.gcjLatitude || !found.gcjLongitude) return;
  const { gcjLatitude, gcjLongitude } = found;
  AppStorage.save('cityData', { ...city, gcjLatitude, gcjLongitude });
}

function checkGrants() {
  if (AppStorage.get('userToken')) actions.checkAuthority();
}

/** Sends the session's first requests. Only the grants must load; other failures are ignored. */
export function startSession() {
  const steps: (() => Promise<unknown>)[] = [completeCity];
  if (AppStorage.get('userToken')) {
    if (Device.isiOS) steps.push(actions.registerPushNotification);
    // In other builds, `useUnreadBadge` counts the messages as soon as the tabs open.
    if (push.isInstalled()) steps.push(() => actions.getMessageNoticeUnreadNum(true));
    steps.push(refreshEnums, loadUserData);
    if (AppStorage.get('certification')) steps.push(actions.judgeUserCertification);
  }
  for (const step of steps) step().catch(() => undefined);
  checkGrants();
  actions.updateCurRole(AppStorage.get('role') ?? '');
}

/** Loads what the session needs, and checks its grants whenever the app comes to the front. */
export function useMainSession() {
  useEffect(() => {
    // After a change of the user's own grants, they are checked again from here on.
    actions.resetAuthorityCheck();
    startSession();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      checkGrants();
      if (!AppStorage.get('userToken')) return;
      // Messages may have arrived without a notification.
      emit('ChangeUnreadNum');
      // While the app was in the background, the user's store and other records may have changed. Without a
      // connection, pages keep what they show.
      loadUserData()
        .then(() => notifyRecordsChanged(...recordKinds))
        .catch(() => undefined);
    });
    return () => {
      subscription.remove();
      actions.resetAuthorityCheck();
    };
  }, []);
  useAppEvent('ChangeUnreadNum', () => {
    actions.getMessageNoticeUnreadNum().catch(() => undefined);
  });
}
