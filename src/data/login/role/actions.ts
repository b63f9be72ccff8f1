import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { sessionKey } from '@/core/session';
import { withOutcomeCheck } from '@/core/submissions';
import { changeGrants } from '@/data/app/actions';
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

/** Loads the roles to choose from. If the request fails, keeps the last list and rejects. */
export const getUserAllRoles = (): AppThunk<Promise<void>> => async (dispatch) => {
  const allRoles = await RoleApi.getRoles();
  if (allRoles === undefined) throw new Error('no answer');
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

/** Switches to another role, loads its grants and reopens the main tabs. */
export const changeCurRole =
  (role: string): AppThunk =>
  (dispatch, getState) => {
    let session: string | undefined;
    runAction({
      checks: [
        [role === getState().chooseRole.curRole, '与当前角色相同'],
        [!role, '请选择角色'],
      ],
      request: async () => {
        const change = () => RoleApi.changeRole({ role });
        // If the response is lost, the change is sent again to get the new token.
        const token = await dispatch(
          changeGrants(async () => (await withOutcomeCheck(change(), change))?.token || undefined),
        );
        if (!token) return undefined;
        AppStorage.save('role', role);
        AppStorage.save('userToken', token);
        session = sessionKey();
        AppStorage.save('ChannelStoreCityData_', null);
        dispatch(updateCurRole(role));
        await getAuthority();
        // A failure is ignored: the role has changed, so the main tabs must reopen anyway.
        await loadRoleCompany().catch(() => undefined);
        return token;
      },
      // Runs `next` even if the user has left the page: the main tabs must reopen for the new role.
      outlivesPage: true,
      next: () => {
        if (session !== sessionKey()) return;
        // Clears the data that the former role could see.
        dispatch({ type: 'SESSION_END' });
        dispatch(updateCurRole(role));
        NavigationService.resetToMainTabPage();
      },
    });
  };
