/*
 * Holds the agency list's state; a filter change names its field in `paraKey`, and clearing
 * restores the initial choices.
 */
import { createSlice } from '@/store/createSlice';
import { agencyLists } from './lists';

const { initialState, handlers } = agencyLists;

export const cooperativeCompanyReducer = createSlice(initialState, {
  ...handlers,
  COOPERATIVE_COMPANY_LIST_CHANGE_FILTER: { key: 'paraKey', value: 'paraValue' },
  COOPERATIVE_COMPANY_LIST_CLEAR: () => initialState,
});
