import type { SellOrder } from '@/core/settlement';
import { createSlice } from '@/store/createSlice';
import { sliceList } from '@/store/sliceList';
import { RefreshState } from '@/utils/RefreshState';

/** The sales that a new statement can settle, and those picked for it. */
interface CreateStateMentState {
  page: number;
  listData: SellOrder[];
  listLoading: RefreshState;
  keyword: string;
  /** The word for which the list was asked. */
  keywordInForce: string;
  /** In the order in which they were picked, with their ids beside them. */
  selectedData: SellOrder[];
  selectedIds: string[];
}

const initialState: CreateStateMentState = {
  page: 1,
  listData: [],
  listLoading: RefreshState.Idle,
  keyword: '',
  keywordInForce: '',
  selectedData: [],
  selectedIds: [],
};

export const sellOrders = sliceList<CreateStateMentState, SellOrder>({
  type: 'CREATE_STATEMENT_LIST',
  keyOf: ({ sellId }) => sellId,
  fields: { page: 'page', rows: 'listData', loading: 'listLoading' },
  search: { typed: 'keyword', inForce: 'keywordInForce' },
});

export const createStateMentReducer = createSlice(initialState, {
  ...sellOrders.handlers,
  UPDATE_STATEMENT_SELECTED_DATA: (action: { listData: SellOrder[]; selectedIds: string[] }) => ({
    selectedData: action.listData,
    selectedIds: action.selectedIds,
  }),
  UPDATE_CREATE_STATEMENT_SEARCH: ['keyword'],
  RESET_CREATE_STATEMENT_STATE: () => initialState,
});
