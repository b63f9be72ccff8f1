/*
 * Keeps the roles to choose from, the current role and the selected one. The handlers take their
 * fields from the action unchanged, so whoever dispatches it must supply them.
 */
import { createSlice } from '@/store/createSlice';

export interface Role {
  roleCode: string;
  roleName: string;
  /** The role can't be chosen yet. */
  disbales?: boolean;
}

const initialState = {
  allRoles: [] as Role[] | Record<string, Role[]>,
  curRole: '',
  selectedRole: '',
  allRoleClassify: [] as string[],
  allRoleSectionList: [] as { title: string; data: (Role[] | number)[] }[],
};

export const chooseRoleReducer = createSlice(initialState, {
  // One action carries all three fields, so that the roles and their grouping change together.
  UPDATE_ALL_ROLE: ({ allRoles, allRoleClassify, allRoleSectionList }) => ({
    allRoles,
    allRoleClassify,
    allRoleSectionList,
  }),
  UPDATE_CUR_ROLE: ({ curRole }) => ({ curRole }),
  UPDATE_SELECTED_ROLE: ({ selectedRole }) => ({ selectedRole }),
});
