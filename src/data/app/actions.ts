import { AppApi } from '@/core/AppApi';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { notices } from '@/core/notices';
import { SessionEndedError } from '@/core/requestErrors';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import type { AuthorityMap } from '@/utils/authority';
import { latestOnly } from '@/utils/latestOnly';
import { currentGrants } from './authority';
import type { AccessError, SkinResource } from './reducer';
import { buttonEvent, type TrackingEvent, uploadPageViews } from './tracking';

export const getSkin = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const answer = await AppApi.getSkinResource();
    const skin: SkinResource = JSON.parse(answer?.bvalue ?? 'null');
    if (skin && typeof skin === 'object' && !Array.isArray(skin)) {
      const skinResource = Object.fromEntries(Object.entries(skin).filter(([, value]) => value));
      dispatch({ type: ActionTypes.UPDATE_SKIN_RESOURCE, skinResource });
    }
  } catch {
    // The request failed, or its response is invalid: the current skin stays.
  }
};

/** A grant may come as true or as 1; a missing one isn't granted. */
const sameGrants = (a: AuthorityMap, b: AuthorityMap) =>
  (Object.keys({ ...a, ...b }) as (keyof AuthorityMap)[]).every((key) => !a[key] === !b[key]);

const errorOf = (answer: AuthorityMap | null | undefined): AccessError => {
  if (!answer) return 100;
  if (answer.ableLogin) return 0;
  return answer.mineBottomTab ? 300 : 200;
};

const checks = latestOnly();

/**
 * Loads the user's grants, and shows an error page unless they allow using the app. If they do:
 * - Without stored grants, stores them and reopens the main tabs.
 * - If the stored grants differ, the user must log in again, except with `force`.
 */
export const checkAuthority =
  (force = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().app.isCheckedAuthority) return;
    dispatch({ type: ActionTypes.START_CHECK_AUTHORITY });
    const { signal } = checks.start();
    const answer = await currentGrants().catch((failure) => {
      // The session has ended or the city has changed, so the check must run again.
      if (failure instanceof SessionEndedError && !signal.aborted) dispatch(resetAuthorityCheck());
      return null;
    });
    if (signal.aborted) return;
    const errorType = errorOf(answer);
    const held = AppStorage.get('authority');
    const isFirst = !errorType && !held;
    if (isFirst) AppStorage.save('authority', answer);
    const isChanged = !errorType && !force && !!held && !sameGrants(held, answer ?? {});
    if (!isChanged) {
      dispatch({ type: ActionTypes.END_CHECK_AUTHORITY, showErrorPage: errorType !== 0, errorType });
      if (isFirst) NavigationService.resetToMainTabPage();
      return;
    }
    notices.toast.show('权限变更，请重新登录');
    dispatch(resetAuthorityCheck());
    NavigationService.resetToLoginPage();
  };

/**
 * Sends a request that changes the user's own grants. If it succeeds, they aren't checked until the main tabs
 * reopen: they would differ from the stored ones, which would end the session.
 */
export const changeGrants =
  <Answer>(request: () => Promise<Answer>): AppThunk<Promise<Answer>> =>
  async (dispatch, getState) => {
    checks.drop();
    dispatch({ type: ActionTypes.START_CHECK_AUTHORITY });
    let answer: Answer | undefined;
    try {
      answer = await request();
      return answer;
    } finally {
      const { showErrorPage, errorType } = getState().app;
      if (answer === undefined) dispatch({ type: ActionTypes.END_CHECK_AUTHORITY, showErrorPage, errorType });
    }
  };

/** Cancels a running check of the user's rights, and clears the last result. */
export const resetAuthorityCheck = (): AppThunk => (dispatch) => {
  checks.drop();
  dispatch({ type: ActionTypes.RESET_AUTHORITY_CHECK });
};

/** Uploads the page visits stored on the phone. */
export const dealBuriedPointData = (): AppThunk<Promise<void>> => async () => uploadPageViews();

/** Sends a button press to the backend at once. */
export const dealButtonBuriedPointData =
  (event: TrackingEvent): AppThunk<Promise<unknown>> =>
  async () =>
    AppApi.submitBuriedPoint(buttonEvent(event));
