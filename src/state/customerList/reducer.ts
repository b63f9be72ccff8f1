import { createSlice } from '@/store/createSlice';
import { storeList } from '@/store/storeList';
import { RefreshState } from '@/utils/RefreshState';
import type { CustomerDetailInfo, CustomerFollowRecord, CustomerListItem } from './types';

/** What the filter panel marks, by position in its tables. */
interface Picks {
  customerWishesIndex: number | null;
  customerTakeLookCountIndex: number | null;
  requirementTypeIndex: number | null;
  customerStatusIndex: number | null;
  customerTypeIndex: number | null;
}

interface CustomerListState extends Picks {
  searchText: string;
  /** The word for which the list was asked. */
  searchTextInForce: string;
  page: number;
  customerWishes?: number;
  customerTakeLookCount: number | null;
  requirementType?: number;
  customerStatusType: number | null;
  customerType: number | null;
  customerTakeLookOrder: boolean | null;
  totalRecords: number;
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

const noPicks: Picks = {
  customerWishesIndex: -1,
  customerTakeLookCountIndex: -1,
  requirementTypeIndex: -1,
  customerStatusIndex: -1,
  customerTypeIndex: -1,
};

const noDetail = { detailId: '', customerDetailInfo: {}, customFollowId: '', customFollowData: [] };

const initialState: CustomerListState = {
  ...noPicks,
  ...noDetail,
  customerTakeLookCountIndex: null,
  searchText: '',
  searchTextInForce: '',
  page: 1,
  customerTakeLookCount: null,
  customerStatusType: null,
  customerType: null,
  customerTakeLookOrder: null,
  totalRecords: 0,
  listData: [],
  listLoading: RefreshState.Idle,
  followCustomId: '',
  followPage: 1,
  followListData: [],
  followListLoading: RefreshState.Idle,
};

export const customerList = storeList<CustomerListState, CustomerListItem>({
  type: 'CUSTOMER_LIST',
  fields: { page: 'page', rows: 'listData', loading: 'listLoading', total: 'totalRecords' },
  search: { typed: 'searchText', inForce: 'searchTextInForce' },
  noChoice: noPicks,
});

export const followList = storeList<CustomerListState, CustomerFollowRecord>({
  type: 'CUSTOMER_FOLLOW_LIST',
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
  CUSTOMER_CLEAR_SCREEN: () => ({
    requirementType: undefined,
    customerWishes: undefined,
    customerStatusType: null,
    customerType: null,
    customerTakeLookCount: null,
    customerTakeLookCountIndex: null,
    customerTakeLookOrder: null,
  }),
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
