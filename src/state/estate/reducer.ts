/*
 * Joins the estate lists and the open tab in one slice; a reset restores both to their initial
 * values.
 */
import { createSlice } from '@/store/createSlice';
import { estateLists } from './lists';

const initialState = { ...estateLists.initialState, tabIndex: 0 };

export const estateReducer = createSlice(initialState, {
  ...estateLists.handlers,
  ESTATE_SWITCH_TAB: ['tabIndex'],
  ESTATE_LIST_CHANGE_PARA: { key: 'paraType', value: 'paraValue' },
  RESET_ESTATE_STATE: () => initialState,
});
