import { AppStorage } from '@/core/AppStorage';
import { secureStore } from '@/platform/secureStore';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';

/** Fills the login form with what the last login has left. */
export async function fillLoginForm() {
  actions.updateLoginAccount(AppStorage.get('loginName') ?? '');
  actions.updateLoginPassword((await secureStore.getPassword().catch(() => null)) ?? '');
}

/** Logs in anew within a session. One that was restored at the start has not filled the form. */
export async function loginAgain() {
  const { account, password } = appStore.getState().login;
  if (!account || !password) await fillLoginForm();
  await actions.login();
}
