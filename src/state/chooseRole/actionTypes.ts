/**
 * Names the action types that the reducer of the roles handles.
 */
export type ChooseRoleTypes = 'UPDATE_CUR_ROLE' | 'UPDATE_ALL_ROLE' | 'UPDATE_SELECTED_ROLE';
