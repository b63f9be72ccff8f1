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

/** Logs out, even if the backend can't be reached. */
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
        // Doesn't log out if the session had already ended: the user may have logged in again.
        if (failure instanceof SessionEndedError) throw failure;
      }
      return null;
    },
    onSuccess: NavigationService.resetToLoginPage,
  });

/** Removes the password, now invalid, from the login form and the phone. */
export async function forgetPassword() {
  actions.updateLoginPassword('');
  await secureStore.removePassword().catch(() => undefined);
}

/**
 * Awaits a request that ends all sessions of the account. If the response is lost, the request may have
 * succeeded. So this stores `notice` for the login page, removes the old password, and sends another request
 * to find out whether the session has ended.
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
