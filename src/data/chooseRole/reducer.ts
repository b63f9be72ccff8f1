import { createSlice } from '@/store/createSlice';

export interface Role {
  roleCode: string;
  roleName: string;
  /** The role can't be chosen yet. */
  disbales?: boolean;
}

export interface RoleSection {
  /** The name of the class. */
  title: string;
  /** One entry: the roles of the class, or the number that stands for the room below the last one. */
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
