/*
 * Holds a paged, searchable and filterable list of customers and the detail of one customer. The
 * list's handlers come from sliceList, which is told which fields hold the page, rows, loading
 * state and total; the reducer adds handlers of its own for typing, choosing and the detail. The
 * empty filter fields are worked out from the filter definition, so the initial state and the
 * clearing action agree on what no choice means.
 */
import { createSlice } from '@/store/createSlice';
import { resetChoices, withoutChoices } from '@/store/filters/rules';
import { sliceList } from '@/store/sliceList';
import { RefreshState } from '@/utils/RefreshState';
import { type CustomerFilterState, choicesPanel, customerFilters } from './customerFilters';
import type { CustomerDetailInfo, CustomerListItem } from './types';

interface CustomerListState extends CustomerFilterState {
  searchText: string;
  /** The word for which the list was asked. */
  searchTextInForce: string;
  page: number;
  totalRecords: number | undefined;
  listData: CustomerListItem[];
  listLoading: RefreshState;
  /** The customer, or visitor, for whose page the detail is kept. */
  detailId: string;
  /** Has no key until the customer is there. */
  customerDetailInfo: CustomerDetailInfo;
}

const noChoices = withoutChoices(customerFilters) as CustomerFilterState;

const noDetail = { detailId: '', customerDetailInfo: {} };

const initialState: CustomerListState = {
  ...noChoices,
  ...noDetail,
  searchText: '',
  searchTextInForce: '',
  page: 1,
  totalRecords: 0,
  listData: [],
  listLoading: RefreshState.Idle,
};

export const customerList = sliceList<CustomerListState, CustomerListItem>({
  type: 'CUSTOMER_LIST',
  keyOf: ({ id }) => id,
  fields: { page: 'page', rows: 'listData', loading: 'listLoading', total: 'totalRecords' },
  search: { typed: 'searchText', inForce: 'searchTextInForce' },
  noChoice: resetChoices(choicesPanel),
});

export const customerListReducer = createSlice(initialState, {
  ...customerList.handlers,
  CUSTOMER_LIST_CHANGE_SEARCH_TEXT: ['searchText'],
  CUSTOMER_LIST_CHANGE_FILTER: { key: 'paraType', value: 'paraValue' },
  // Gives back the filter fields alone, so the search text, the page and the rows stay as they
  // are.
  CUSTOMER_CLEAR_SCREEN: () => noChoices,
  CUSTOMER_DETAIL_GET_SUCCESS: ['customerDetailInfo'],
  // Drops the old detail in the same step that sets the next id, so one customer's detail doesn't
  // stand under another's id. Without an id both become empty.
  CUSTOMER_RESET_DATAIL_DATA: ({ detailId = '' }: { detailId?: string }) => ({ ...noDetail, detailId }),
});
