/*
 * Creates the store actions that set and clear the picked sales; rows and ids are passed
 * separately, so callers keep them matching.
 */
import type { SellOrder } from '@/data/stateMent/sales';
import { ActionTypes } from '@/store/ActionTypes';

export const updateCreateStateMentSelectedData = (selectedData: SellOrder[], selectedIds: string[]) => ({
  type: ActionTypes.UPDATE_STATEMENT_SELECTED_DATA,
  selectedData,
  selectedIds,
});
export const resetCreateStateMentData = () => ({ type: ActionTypes.RESET_CREATE_STATEMENT_STATE });
