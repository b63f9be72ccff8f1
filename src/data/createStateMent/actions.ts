/*
 * Builds the store actions that record the sales selected for a statement, rows together with ids,
 * and that reset this state.
 */
import type { SellOrder } from '@/core/settlement';
import { ActionTypes } from '@/store/ActionTypes';

export const updateCreateStateMentSelectedData = (selectedData: SellOrder[], selectedIds: string[]) => ({
  type: ActionTypes.UPDATE_STATEMENT_SELECTED_DATA,
  selectedData,
  selectedIds,
});
export const resetCreateStateMentData = () => ({ type: ActionTypes.RESET_CREATE_STATEMENT_STATE });
