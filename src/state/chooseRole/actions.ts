/*
 * Builds the action whose `curRole` the reducer takes over unchanged, even if empty.
 */
import { ActionTypes } from '@/store/ActionTypes';

export const updateCurRole = (curRole: string) => ({ type: ActionTypes.UPDATE_CUR_ROLE, curRole });
