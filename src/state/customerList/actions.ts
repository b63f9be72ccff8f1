/*
 * Connects the customer list and the customer's detail to the backend. List requests combine the
 * search text with the query that the filter definition derives from the slice. Details of
 * customers and of visitors go through one record loader and end in the same place in the state,
 * so screens read them alike.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { fieldSetter } from '@/store/fieldSetter';
import { copyChoices, filterQuery } from '@/store/filters/rules';
import { listCreators } from '@/store/listCreators';
import { recordLoader } from '@/store/recordLoader';
import type { AppThunk } from '@/store/types';
import { CustomerApi } from './CustomerApi';
import { choicesPanel, customerFilters } from './customerFilters';
import { customerList } from './reducer';
import type { CustomerDetailInfo } from './types';
import { VisitorApi } from './VisitorApi';

const customers = listCreators(({ customerList: slice }) => slice, customerList, {
  request: (slice) => {
    // Built once before paging, so the pages asked through one returned function share the same
    // word and filters.
    const query = { keyword: slice.searchText, ...filterQuery(customerFilters, slice) };
    return (paging) => CustomerApi.getCustomList({ ...paging, ...query });
  },
  filterInForce: (slice) => copyChoices(choicesPanel, slice, 'applied', 'pending'),
});

/**
 * This is the list's `reload`; `restartCustomerList` is a separate operation, so the two names
 * can't be swapped.
 */
export const refreshCustomerList = customers.reload;
export const restartCustomerList = customers.restart;
export const loadCustomerList = customers.load;
export const customerListResetFilter = customers.resetFilter;
export const proofCustomerFilterIndex = customers.proofFilterIndex;
export const changeSearchText = (searchText: string) => ({
  type: ActionTypes.CUSTOMER_LIST_CHANGE_SEARCH_TEXT,
  searchText,
});
export const customerClearScreen = () => ({ type: ActionTypes.CUSTOMER_CLEAR_SCREEN });

export const customerListChangeFilter = fieldSetter('CUSTOMER_LIST_CHANGE_FILTER', ['paraType', 'paraValue']);

/**
 * Both loaders below share this holder, so a visitor's detail takes the place of a customer's, and
 * `detailId` is then the visitor's id.
 */
const detailOf = recordLoader({
  heldId: ({ customerList: slice }) => slice.detailId,
  hold: (detailId) => ({ type: ActionTypes.CUSTOMER_RESET_DATAIL_DATA, detailId }),
});
/**
 * An answer of null is stored as an empty object, so readers can take fields from it without a
 * null check.
 */
const detailIs = (customerDetailInfo: CustomerDetailInfo | null) => ({
  type: ActionTypes.CUSTOMER_DETAIL_GET_SUCCESS,
  customerDetailInfo: customerDetailInfo ?? {},
});
const loadDetail = detailOf(CustomerApi.getCustomDetail, detailIs);
const loadVisitorDetail = detailOf((id) => VisitorApi.visitorDetail({ id }), detailIs);

/** Loads the customer, or the one whom the visitor with that id has become. Rejects as the request does. */
export const getCustomerDetailInfo =
  (id: string, isVisitor = false): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch((isVisitor ? loadVisitorDetail : loadDetail)(id));

/**
 * The same action type as `hold` above, but without an id: the detail then belongs to no record.
 */
export const resetCustomerDetailData = () => ({ type: ActionTypes.CUSTOMER_RESET_DATAIL_DATA });
