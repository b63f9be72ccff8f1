import { createSlice } from '@/store/createSlice';
import type { FamilyState } from '@/store/listFamily';
import { type InnerCanalStoreList, innerCanalStoreLists } from './lists';

export type InnerCanalStoreState = FamilyState<'innderCanalStore', InnerCanalStoreList>;

const { initialState, handlers } = innerCanalStoreLists;

export const innerCanalStoreReducer = createSlice<InnerCanalStoreState>(initialState, {
  ...handlers,
  UPDATE_INNER_CANAL_STORE_PARAM: ({ paraKey, paraValue }) => ({ [paraKey]: paraValue }),
  RESET_INNER_CANAL_LIST: () => initialState,
});
