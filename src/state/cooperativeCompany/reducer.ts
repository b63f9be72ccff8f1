import { createSlice } from '@/store/createSlice';
import type { FamilyState } from '@/store/listFamily';
import { type AgencyList, agencyLists } from './lists';

export type CooperativeCompanyState = FamilyState<'company', AgencyList>;

const { initialState, handlers } = agencyLists;

export const cooperativeCompanyReducer = createSlice<CooperativeCompanyState>(initialState, {
  ...handlers,
  COOPERATIVE_COMPANY_LIST_CHANGE_FILTER: ({ paraKey, paraValue }) => ({ [paraKey]: paraValue }),
  COOPERATIVE_COMPANY_LIST_CLEAR: () => initialState,
});
