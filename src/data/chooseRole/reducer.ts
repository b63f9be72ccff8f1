import { createSlice } from '@/store/createSlice';

export interface Role {
  roleCode: string;
  roleName: string;
  /** Whether the role can't be chosen yet. */
  disbales?: boolean;
}

export interface RoleSection {
  title: string;
  /** Always one entry: the group's roles, or a number for the space below the last group. */
  data: (Role[] | number)[];
}

const initialState = {
  curRole: '',
  selectedRole: '',
  allRoleClassify: [] as string[],
  allRoleSectionList: [] as RoleSection[],
};

export const chooseRoleReducer = createSlice(initialState, {
  UPDATE_ALL_ROLE: ['allRoleClassify', 'allRoleSectionList'],
  UPDATE_CUR_ROLE: ['curRole'],
  UPDATE_SELECTED_ROLE: ['selectedRole'],
});
