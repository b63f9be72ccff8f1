import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { withOutcomeCheck } from '@/core/submissions';
import { getAuthority } from '@/data/app/authority';
import { loadRoleCompany } from '@/data/login/roleCompany';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import { RoleApi } from './RoleApi';
import type { RoleSection } from './reducer';

export const updateCurRole = (curRole: string) => ({ type: ActionTypes.UPDATE_CUR_ROLE, curRole });
export const updateSelectedRole = (selectedRole: string) => ({
  type: ActionTypes.UPDATE_SELECTED_ROLE,
  selectedRole,
});

/** Without an answer the last list stays, and the promise rejects. */
export const getUserAllRoles = (): AppThunk<Promise<void>> => async (dispatch) => {
  const allRoles = await RoleApi.getRoles();
  if (!allRoles || typeof allRoles !== 'object') return;
  const sections = Object.entries(allRoles)
    .filter(([, roles]) => roles?.length)
    .map(([title, roles]): RoleSection => ({ title, data: [roles ?? []] }));
  const allRoleClassify = sections.map(({ title }) => title);
  dispatch({
    type: ActionTypes.UPDATE_ALL_ROLE,
    allRoleClassify,
    allRoleSectionList: sections.length > 0 ? [...sections, { title: '', data: [1] }] : [],
  });
};

/** Goes on in another role, with its grants, on new main tabs. */
export const changeCurRole =
  (role: string): AppThunk =>
  (dispatch, getState) =>
    runAction({
      checks: [
        [role === getState().chooseRole.curRole, '与当前角色相同'],
        [!role, '请选择角色'],
      ],
      request: async () => {
        const change = () => RoleApi.changeRole({ role });
        // Only an answer has the token with which the session goes on.
        const answer = await withOutcomeCheck(change(), change);
        if (!answer?.token) return answer;
        AppStorage.save('role', role);
        AppStorage.save('userToken', answer.token);
        AppStorage.save('ChannelStoreCityData_', null);
        dispatch(updateCurRole(role));
        await getAuthority();
        // The old tabs must not go on with the new token, whatever becomes of the company.
        await loadRoleCompany().catch(() => undefined);
        return answer;
      },
      // The server has changed the role, wherever the user is by now.
      outlivesPage: true,
      next: (answer) => {
        // Without a token the role is the same; with another one, the session has ended since.
        if (answer?.token !== AppStorage.get('userToken')) return;
        // What the former role could see goes with its session.
        dispatch({ type: 'SESSION_END' });
        dispatch(updateCurRole(role));
        NavigationService.resetToMainTabPage();
      },
    });
