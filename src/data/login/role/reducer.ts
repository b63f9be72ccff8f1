import { sliceReducer } from '@/store/sliceReducer';

export interface Role {
  roleCode: string;
  roleName: string;
  /** Whether the role can't be chosen yet. */
  disbales?: boolean;
}

export interface RoleSection {
  title: string;
  /** One item: the array of the section's roles. The empty section at the end has `[1]` instead. */
  data: (Role[] | number)[];
}

const initialState = {
  curRole: '',
  selectedRole: '',
  allRoleClassify: [] as string[],
  allRoleSectionList: [] as RoleSection[],
};

export const chooseRoleReducer = sliceReducer(initialState, {
  UPDATE_ALL_ROLE: ['allRoleClassify', 'allRoleSectionList'],
  UPDATE_CUR_ROLE: ['curRole'],
  UPDATE_SELECTED_ROLE: ['selectedRole'],
});
