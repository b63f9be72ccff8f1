/*
 * Keeps a customer's deals in three lists of the same shape, and one detail of each kind beside
 * the id it belongs to. Each list is declared with sliceList, which maps its fields and supplies
 * its handlers; the actions use the same declarations to load it. A detail is emptied and given
 * its id by one action, and its content is filled in by another. The handlers written out here
 * return the fields to be replaced.
 */
import { createSlice } from '@/store/createSlice';
import { sliceList } from '@/store/sliceList';
import { RefreshState } from '@/utils/RefreshState';
import type {
  CustomerDealListItem,
  DealReportDetail,
  DealSubscribeDetail,
  DealTakeLookDetail,
} from './types';

/** The deals of the customer whose page is open, and one open deal of each kind. A detail without a key is none. */
export interface CustomerPoolState {
  reportList: CustomerDealListItem[];
  reportListPage: number;
  reportListLoading: RefreshState;
  /**
   * Serves as the list's total, so it can be higher than the number of rows loaded so far.
   */
  reportCount: number;
  takeLookList: CustomerDealListItem[];
  takeLookListPage: number;
  takeLookListLoading: RefreshState;
  takeLookCount: number;
  subscribeList: CustomerDealListItem[];
  subscribeListPage: number;
  subscribeListLoading: RefreshState;
  subscribeCount: number;
  /** Whose details these are, or will be. */
  reportDetailId: string;
  takeLookDetailId: string;
  subscribeDetailId: string;
  reportDetail: Partial<DealReportDetail>;
  takeLookDetail: Partial<DealTakeLookDetail>;
  subscribeDetail: Partial<DealSubscribeDetail>;
}

const initialState: CustomerPoolState = {
  reportList: [],
  reportListPage: 1,
  reportListLoading: RefreshState.Idle,
  reportCount: 0,
  takeLookList: [],
  takeLookListPage: 1,
  takeLookListLoading: RefreshState.Idle,
  takeLookCount: 0,
  subscribeList: [],
  subscribeListPage: 1,
  subscribeListLoading: RefreshState.Idle,
  subscribeCount: 0,
  reportDetailId: '',
  takeLookDetailId: '',
  subscribeDetailId: '',
  reportDetail: {},
  takeLookDetail: {},
  subscribeDetail: {},
};

export const reportDeals = sliceList<CustomerPoolState, CustomerDealListItem>({
  type: 'CUSTOMER_POOL_REPORT_LIST',
  keyOf: ({ id }) => id,
  fields: {
    page: 'reportListPage',
    rows: 'reportList',
    loading: 'reportListLoading',
    total: 'reportCount',
  },
});

/**
 * Differs from the other two lists in its type and its field names alone. The four names must all
 * belong to viewings, because the compiler would also accept a field of another list with the same
 * value type.
 */
export const takeLookDeals = sliceList<CustomerPoolState, CustomerDealListItem>({
  type: 'CUSTOMER_POOL_TAKELOOK_LIST',
  keyOf: ({ id }) => id,
  fields: {
    page: 'takeLookListPage',
    rows: 'takeLookList',
    loading: 'takeLookListLoading',
    total: 'takeLookCount',
  },
});

export const subscribeDeals = sliceList<CustomerPoolState, CustomerDealListItem>({
  type: 'CUSTOMER_POOL_SUBSCRIBE_LIST',
  keyOf: ({ id }) => id,
  fields: {
    page: 'subscribeListPage',
    rows: 'subscribeList',
    loading: 'subscribeListLoading',
    total: 'subscribeCount',
  },
});

/**
 * The three sets of handlers end up in one object, so their action types must differ: of two equal
 * keys the later one would win silently.
 */
export const customerPoolReducer = createSlice(initialState, {
  ...reportDeals.handlers,
  ...takeLookDeals.handlers,
  ...subscribeDeals.handlers,
  // Replaces the rows alone. Page and count stay valid, since unfolding a row doesn't change how
  // many there are.
  CUSTOMER_POOL_TAKELOOK_LIST_RELOAD: ({ listData }: { listData: CustomerDealListItem[] }) => ({
    takeLookList: listData,
  }),
  // Empties lists, details and ids together, so nothing of one customer is left for the next.
  CUSTOMER_POOL_CLEAR: () => initialState,
  // The action itself carries the fields, for example { reportDetail: {}, reportDetailId: '7' }.
  // They are taken as they come, so the sender has to pair a content with its id.
  CUSTOMER_POOL_CLEAR_DETAIL: ({ detail }: { detail: Partial<CustomerPoolState> }) => detail,
  // Sets the content without touching reportDetailId, which CUSTOMER_POOL_CLEAR_DETAIL writes.
  CUSTOMER_POOL_REPORT_DETAIL: ({ detailInfo }: { detailInfo: CustomerPoolState['reportDetail'] }) => ({
    reportDetail: detailInfo,
  }),
  CUSTOMER_POOL_TAKELOOK_DETAIL: ({ detailInfo }: { detailInfo: CustomerPoolState['takeLookDetail'] }) => ({
    takeLookDetail: detailInfo,
  }),
  CUSTOMER_POOL_SUBSCRIBE_DETAIL: ({ detailInfo }: { detailInfo: CustomerPoolState['subscribeDetail'] }) => ({
    subscribeDetail: detailInfo,
  }),
});
