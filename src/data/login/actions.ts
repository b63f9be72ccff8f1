import { AppApi } from '@/core/AppApi';
import { AppStorage, defaultCity } from '@/core/AppStorage';
import { config } from '@/core/config';
import { emit } from '@/core/events';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import { notices } from '@/core/notices';
import { shownErrorMessage } from '@/core/requestErrors';
import type { RouteName } from '@/core/routes';
import { runAction } from '@/core/runAction';
import { endSession, sessionKey } from '@/core/session';
import type { PersonDetail } from '@/core/types';
import { getAuthority } from '@/data/app/authority';
import { updateCurRole } from '@/data/login/role/actions';
import { secureStore } from '@/platform/secureStore';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import { roleMap } from '@/utils/authority';
import { latestOnly } from '@/utils/latestOnly';
import { readCode } from '@/utils/normalizeInput';
import { AccountApi, type LoginAnswer } from './AccountApi';
import { CertificationApi, PERSON_CERTIFIED } from './CertificationApi';
import { refreshEnums } from './enums';
import { registerDevicePushInfo, registerPushAlias } from './push';
import { loadRoleCompany } from './roleCompany';

const PLATFORM_ROLE = 'A1602';

export const updateLoginAccount = (account: string) => ({ type: ActionTypes.UPDATE_LOGIN_ACCOUNT, account });
export const updateLoginPassword = (password: string) => ({ type: ActionTypes.UPDATE_LOGIN_PWD, password });
export const updateShowPwdStatus = (showPwd: boolean) => ({
  type: ActionTypes.UPDATE_SHOW_PWD_STATUS,
  showPwd,
});
export const updateIsCheckedStatus = (isChecked: boolean) => ({
  type: ActionTypes.UPDATE_PRIVACY_CHECK_STATUS,
  isChecked,
});
export const updateAccountFocusedStatus = (focused: boolean) => ({
  type: ActionTypes.UPDATE_LOGIN_ACCOUNT_INPUT_FOCUS_STATUS,
  focused,
});
export const updatePWDFocusedStatus = (focused: boolean) => ({
  type: ActionTypes.UPDATE_LOGIN_PWD_INPUT_FOCUS_STATUS,
  focused,
});

const logins = latestOnly();

/**
 * Logs in with the form's account and password, and opens the page that the account needs first. A newer
 * login or the end of the session cancels it. Resolves with false if the login fails.
 */
export const login =
  (showsLoading = true): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const source = logins.start();
    // A login from the form has no session yet. An older one may still be stored: its end doesn't matter.
    let session = showsLoading ? undefined : sessionKey();
    const isCancelled = () => source.signal.aborted || (!!session && session !== sessionKey());
    let hideLoading = showsLoading ? notices.toast.zvLoading() : undefined;
    try {
      const { login: form } = getState();
      const account = readCode(form.account).trim();
      const password = form.password.trim();
      const answer = await requestLogin(account, password, source);
      if (isCancelled()) return true;
      // The account has no login right. The request has already told the user.
      if (!answer) return false;

      const formerId = AppStorage.get('userId');
      if (formerId && formerId !== answer.userId) {
        // Another user has logged in during a session.
        endSession();
        hideLoading = notices.toast.zvLoading();
      }
      dispatch(updateShowPwdStatus(false));
      AppStorage.save('loginName', account);
      AppStorage.delete('loginNotice');
      await secureStore.savePassword(password);
      saveLoginSession(answer);
      session = sessionKey();
      await Promise.all([loadUserCity().then(getAuthority), refreshEnums()]);
      if (isCancelled()) return true;
      if (answer.role) dispatch(updateCurRole(answer.role));
      registerPushAlias(answer.userId);
      emit('startZvhmReportPushListener');
      // Only the person's certification: the main tabs check the store's.
      const person = answer.certification
        ? await CertificationApi.certifiedPersonDetail({ userId: answer.details.id })
        : null;
      if (isCancelled()) return true;
      if (person === undefined) return false;
      openFirstPage(answer, person);
      return true;
    } catch (failure) {
      if (isCancelled()) return true;
      const message = shownErrorMessage(failure);
      if (message) notices.toast.show(message);
      else notices.toast.fail('登录失败');
      return false;
    } finally {
      hideLoading?.();
    }
  };

/**
 * Fills the login form from the last login. Without a stored account, ignores the stored password: iOS keeps
 * it even after the app is uninstalled.
 */
export const fillLoginForm = (): AppThunk<Promise<void>> => async (dispatch) => {
  const account = AppStorage.get('loginName');
  dispatch(updateLoginAccount(account ?? ''));
  const password = account && (await secureStore.getPassword().catch(() => null));
  dispatch(updateLoginPassword(password ?? ''));
};

/**
 * Logs in again during a session. An incomplete login form is filled from the last login. If it is still
 * incomplete or the login fails, opens the login page.
 */
export const loginAgain = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isFilled = () => !!(getState().login.account && getState().login.password);
  if (!isFilled()) await dispatch(fillLoginForm());
  // A loading toast would replace "认证成功", which the user may still be reading.
  if (!isFilled() || !(await dispatch(login(false)))) NavigationService.openLoginPage();
};

const loadCrypto = () => import('@/utils/crypto');

/** Preloads the module that encrypts the password, while the user types. */
export const prepareLogin = (): AppThunk => () => {
  loadCrypto().catch(() => undefined);
};

async function requestLogin(account: string, password: string, source: AbortController) {
  const { CryptoUtil } = await loadCrypto();
  const s = Date.now();
  const cipher = CryptoUtil.desEcb(`${password}-${s}`, config.LOGIN_KEY);
  return AccountApi.accountLogin({ account, password: cipher, s, scope: 4 }, source);
}

function saveLoginSession({ token, role, userId, region, certification, details }: LoginAnswer) {
  AppStorage.save('userToken', token);
  AppStorage.save('cellPhone', details.cellPhone);
  AppStorage.save('name', details.name);
  AppStorage.save('role', role);
  AppStorage.save('userId', userId);
  AppStorage.save('region', region);
  AppStorage.save('photoId', details.onePhotoId ?? details.photoId);
  AppStorage.save('photoUrl', details.onePhotoUrl || details.photoUrl);
  AppStorage.save('id', details.id);
  AppStorage.save('userCode', details.userCode);
  AppStorage.save('userData', details);
  AppStorage.save('certification', certification);
}

async function loadUserCity() {
  const company = await loadRoleCompany();
  const cities = company && (await AppApi.getAppCity({ code: company.cityCode ?? defaultCity.cityCode }));
  // Without a city, every later check of the grants would fail.
  const city = cities?.[0] ?? AppStorage.get('cityData') ?? defaultCity;
  AppStorage.save('cityData', city);
}

/** `person` is null without a certification record. */
function openFirstPage(answer: LoginAnswer, person: PersonDetail | null) {
  if (answer.certification && person?.status !== PERSON_CERTIFIED)
    NavigationService.goPage({ ModalType: 'Autonym', personDetail: person ?? {} }, 'LoadingApp');
  else if (answer.chooseRole && !answer.certification)
    NavigationService.goPage({ isRegister: false, userData: { ...answer } }, 'ChooseAccountType');
  else NavigationService.resetToMainTabPage();
}

/** Sets the account's type: 1 agent, 2 platform. The user must log in again. */
export const accountLoginChooseType =
  (type: number, userData: { userId: string }): AppThunk =>
  () => {
    const roleCode = type === 1 ? roleMap.registerRole : type === 2 ? PLATFORM_ROLE : '';
    runAction({
      request: () => AccountApi.accountLoginChooseRole({ roleCode, userId: userData.userId }),
      next: () => {
        notices.toast.show('请重新登录');
        NavigationService.goBack();
      },
    });
  };

/** Prompts for a missing certification: first the person's, then the store's. */
export const judgeUserCertification = (): AppThunk<Promise<void>> => async () => {
  // Without grants there are no tabs yet. Once the grants have loaded, the tabs open and call this again.
  if (!AppStorage.get('authority')) return;
  const userId = AppStorage.get('id');
  const personDetail = await CertificationApi.certifiedPersonDetail({ userId });
  // Another user may have logged in meanwhile.
  if (!personDetail || AppStorage.get('id') !== userId) return;
  const isCertified = personDetail.status === PERSON_CERTIFIED;
  if (isCertified && !personDetail.toBindStore) return;
  // Only the main tabs show the prompt at once. Other pages, such as the scanner, aren't interrupted.
  const page = navigationRef.getCurrentRoute() as { name: RouteName } | undefined;
  emit(page?.name === 'MainTab' ? 'changeAuthmodal' : 'prepareAuthmodal', {
    ModalType: isCertified ? 'Store' : 'Autonym',
    personDetail,
  });
};

export const registerPushNotification = (): AppThunk<Promise<void>> => async () => {
  await registerDevicePushInfo();
};

export const unRegisterPushNotification = (): AppThunk<Promise<void>> => async () => {
  await AccountApi.unRegisterPush().catch(() => undefined);
};
