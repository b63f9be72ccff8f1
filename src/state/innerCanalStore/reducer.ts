import { createSlice } from '@/store/createSlice';
import { innerCanalStoreLists } from './lists';

const { initialState, handlers } = innerCanalStoreLists;

export const innerCanalStoreReducer = createSlice(initialState, {
  ...handlers,
  UPDATE_INNER_CANAL_STORE_PARAM: { key: 'paraKey', value: 'paraValue' },
  RESET_INNER_CANAL_LIST: () => initialState,
});
