import { createSlice } from '@/store/createSlice';
import { resetChoices, withoutChoices } from '@/store/filters/rules';
import { sliceList } from '@/store/sliceList';
import { RefreshState } from '@/utils/RefreshState';
import { type CustomerFilterState, choicesPanel, customerFilters } from './customerFilters';
import type { CustomerDetailInfo, CustomerFollowRecord, CustomerListItem } from './types';

interface CustomerListState extends CustomerFilterState {
  searchText: string;
  /** The word for which the list was asked. */
  searchTextInForce: string;
  page: number;
  totalRecords: number | undefined;
  listData: CustomerListItem[];
  listLoading: RefreshState;
  /** The notes of the customer with the id `followCustomId`. */
  followCustomId: string;
  followPage: number;
  followListData: CustomerFollowRecord[];
  followListLoading: RefreshState;
  /** The newest three notes of the customer with the id `customFollowId`. */
  customFollowId: string;
  customFollowData: CustomerFollowRecord[];
  /** The customer, or visitor, for whose page the detail is kept. */
  detailId: string;
  /** Has no key until the customer is there. */
  customerDetailInfo: CustomerDetailInfo;
}

const noChoices = withoutChoices(customerFilters) as CustomerFilterState;

const noDetail = { detailId: '', customerDetailInfo: {}, customFollowId: '', customFollowData: [] };

const initialState: CustomerListState = {
  ...noChoices,
  ...noDetail,
  searchText: '',
  searchTextInForce: '',
  page: 1,
  totalRecords: 0,
  listData: [],
  listLoading: RefreshState.Idle,
  followCustomId: '',
  followPage: 1,
  followListData: [],
  followListLoading: RefreshState.Idle,
};

export const customerList = sliceList<CustomerListState, CustomerListItem>({
  type: 'CUSTOMER_LIST',
  keyOf: ({ id }) => id,
  fields: { page: 'page', rows: 'listData', loading: 'listLoading', total: 'totalRecords' },
  search: { typed: 'searchText', inForce: 'searchTextInForce' },
  noChoice: resetChoices(choicesPanel),
});

export const followList = sliceList<CustomerListState, CustomerFollowRecord>({
  type: 'CUSTOMER_FOLLOW_LIST',
  keyOf: ({ id }) => id,
  fields: {
    page: 'followPage',
    rows: 'followListData',
    loading: 'followListLoading',
  },
});

export const customerListReducer = createSlice(initialState, {
  ...customerList.handlers,
  ...followList.handlers,
  CUSTOMER_LIST_CHANGE_SEARCH_TEXT: ['searchText'],
  CUSTOMER_LIST_CHANGE_FILTER: { key: 'paraType', value: 'paraValue' },
  CUSTOMER_CLEAR_SCREEN: () => noChoices,
  CUSTOMER_DETAIL_GET_SUCCESS: ['customerDetailInfo'],
  CUSTOMER_DETAIL_FOLLOW_LIST_GET_SUCCESS: ({
    listData,
    customId,
  }: {
    listData: CustomerFollowRecord[];
    customId?: string;
  }) => ({
    customFollowData: listData,
    ...(customId && { customFollowId: customId }),
  }),
  CUSTOMER_RESET_DATAIL_DATA: ({ detailId = '' }: { detailId?: string }) => ({ ...noDetail, detailId }),
});
