import { useEffect } from 'react';
import { AppState } from 'react-native';
import { AppApi } from '@/core/AppApi';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { emit, recordKinds } from '@/core/events';
import { useAppEvent } from '@/core/hooks';
import { notifyRecordsChanged } from '@/core/submissions';
import { refreshEnums } from '@/data/login/enums';
import { loadUserData } from '@/data/mine/userData';
import { actions } from '@/store/Actions';
import { Device } from '@/utils/Device';

/** The stored city may lack its coordinates: a chosen city comes without them. */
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

/** The requests are independent of each other, and the tabs do without the ones that fail. */
export function startSession() {
  const steps: (() => Promise<unknown>)[] = [completeCity];
  if (AppStorage.get('userToken')) {
    if (Device.isiOS) steps.push(actions.registerPushNotification);
    steps.push(refreshEnums, loadUserData);
    if (AppStorage.get('certification')) steps.push(actions.judgeUserCertification);
  }
  for (const step of steps) step().catch(() => undefined);
  checkGrants();
  actions.updateCurRole(AppStorage.get('role') ?? '');
}

/** What the main tabs do for the session: they load what it needs and watch over its grants. */
export function useMainSession() {
  useEffect(() => {
    startSession();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      checkGrants();
      // What came while nobody looked may have brought no notification.
      if (!AppStorage.get('userToken')) return;
      emit('ChangeUnreadNum');
      // Somebody may have given the user another store, and others have gone on working. Without a connection, pages
      // keep what they show.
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
