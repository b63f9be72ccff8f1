import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { NoResponseError, SessionEndedError } from '@/core/requestErrors';
import { runAction } from '@/core/runAction';
import { AccountApi } from '@/data/login/AccountApi';
import { secureStore } from '@/platform/secureStore';
import { actions } from '@/store/Actions';

const noteLogout = () =>
  actions.dealButtonBuriedPointData({
    eventType: 2,
    pageName: 'LoginOut',
    pageUrl: './mine/mine',
    userName: AppStorage.get('loginName'),
  });

/** The user leaves, also when the backend can't be told. */
export const logOut = () =>
  runAction({
    question: '确认退出当前账号吗？',
    confirmText: '确认',
    loading: '退出中',
    request: async () => {
      try {
        await AccountApi.logout({ scope: 4 });
        noteLogout().catch(() => undefined);
      } catch (failure) {
        // The session ends on this phone all the same. One that is over already may have been followed by the next.
        if (failure instanceof SessionEndedError) throw failure;
      }
      return null;
    },
    onSuccess: NavigationService.resetToLoginPage,
  });

/** Neither the login form nor the phone keeps the password that has just become invalid. */
export async function forgetPassword() {
  actions.updateLoginPassword('');
  await secureStore.removePassword().catch(() => undefined);
}

/**
 * For what ends every session of the account. It may have been done though its answer is lost: then the login page
 * tells the notice, without the password of before, and any other request finds out whether the session still stands.
 */
export async function orNotice<Answer>(request: Promise<Answer>, notice: string) {
  try {
    return await request;
  } catch (failure) {
    if (failure instanceof NoResponseError && failure.mayHaveArrived) {
      AppStorage.save('loginNotice', notice);
      await forgetPassword();
      emit('ChangeUnreadNum');
    }
    throw failure;
  }
}

export async function forgetAccount() {
  actions.updateLoginAccount('');
  AppStorage.delete('loginName');
  await forgetPassword();
}
