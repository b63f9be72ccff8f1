/*
 * Builds the actions for a customer's deals: three paged lists, and one open deal of each kind.
 * The kind is a number that picks an entry of kinds, where the creators of a list stand beside the
 * loading and clearing of its detail. The exported functions pick the entry and pass the call on,
 * and the results land in the customerPool slice.
 */
import type { PageResult } from '@/core/types';
import { OrderKind } from '@/state/estateOperation/codes';
import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import type { Paging } from '@/store/pagedList';
import { recordLoader } from '@/store/recordLoader';
import type { AppThunk } from '@/store/types';
import { CustomerPoolApi } from './CustomerPoolApi';
import { type CustomerPoolState, reportDeals, subscribeDeals, takeLookDeals } from './reducer';
import type { CustomerDealListItem } from './types';

type Customer = { customId: string };
type DealPage = (query: Paging & Customer) => Promise<PageResult<CustomerDealListItem>>;

/**
 * The customer's id joins the paging in the body of each request. typeof reportDeals fits all
 * three lists, since sliceList makes them with the same type arguments.
 */
const dealList = (list: typeof reportDeals, request: DealPage) =>
  listCreators(({ customerPool }) => customerPool, list, {
    request: (_slice, customer: Customer) => (paging) => request({ ...paging, ...customer }),
  });

type DetailKey = 'reportDetail' | 'takeLookDetail' | 'subscribeDetail';
type DetailType = `CUSTOMER_POOL_${'REPORT' | 'TAKELOOK' | 'SUBSCRIBE'}_DETAIL`;

/**
 * Works on two fields named after key: 'reportDetail' holds the content and 'reportDetailId' tells
 * whose it is. Key and type must be of the same kind, because the reducer chooses the field by the
 * type.
 */
function dealDetail(key: DetailKey, type: DetailType, request: (query: { id: string }) => Promise<object>) {
  // Empties the content and sets the id in one action. Called without an id it closes the detail;
  // recordLoader gets the same function for holding an id.
  const clear = (id = '') => ({
    type: ActionTypes.CUSTOMER_POOL_CLEAR_DETAIL,
    detail: { [key]: {}, [`${key}Id`]: id },
  });
  const load = recordLoader({
    // satisfies lets the compiler check that the composed name, such as takeLookDetailId, is a
    // field of the state.
    heldId: ({ customerPool }) => customerPool[`${key}Id` satisfies keyof CustomerPoolState],
    hold: clear,
  });
  return {
    clear,
    load: load(
      (id) => request({ id }),
      (detailInfo) => ({ type, detailInfo: detailInfo ?? {} }),
    ),
  };
}

/**
 * The place carries the meaning: 0 is a report, 1 a viewing and 2 a subscription. Changing the
 * order would send a kind to the wrong list and endpoint.
 */
const kinds = [
  {
    ...dealList(reportDeals, CustomerPoolApi.customerPoolReportList),
    detail: dealDetail(
      'reportDetail',
      ActionTypes.CUSTOMER_POOL_REPORT_DETAIL,
      CustomerPoolApi.customerPoolReport,
    ),
  },
  {
    ...dealList(takeLookDeals, CustomerPoolApi.customerPoolTakeLookList),
    detail: dealDetail(
      'takeLookDetail',
      ActionTypes.CUSTOMER_POOL_TAKELOOK_DETAIL,
      CustomerPoolApi.customerPoolTakeLook,
    ),
  },
  {
    ...dealList(subscribeDeals, CustomerPoolApi.customerPoolSubscribeList),
    detail: dealDetail(
      'subscribeDetail',
      ActionTypes.CUSTOMER_POOL_SUBSCRIBE_DETAIL,
      CustomerPoolApi.customerPoolSubscribe,
    ),
  },
] as const;

/** Whatever is neither a report nor a viewing counts as a subscription. */
const ofKind = (kind: number) => kinds[kind as 0 | 1 | 2] ?? kinds[OrderKind.subscribe];

export const customerPoolDealListRefresh = (customer: Customer, kind: number) =>
  ofKind(kind).reload(customer);
export const customerPoolDealListLoad = (kind: number) => ofKind(kind).load();

/** Shows or hides the subscriptions of one viewing. */
export const customerPoolReloadTakeLookList =
  (index: number, item: CustomerDealListItem): AppThunk =>
  (dispatch, getState) => {
    // The new row is built from the given item, not from the row in the state, so the item should
    // be the current one. An index outside the list changes no row.
    const listData = getState().customerPool.takeLookList.map((row, position) =>
      position === index ? { ...item, isUnfold: !item.isUnfold } : row,
    );
    dispatch({ type: ActionTypes.CUSTOMER_POOL_TAKELOOK_LIST_RELOAD, listData });
  };

export const customerPoolDealDetail = ({ id }: { id: string }, kind: number) => ofKind(kind).detail.load(id);
export const customerPoolClearDetail = (kind: number) => ofKind(kind).detail.clear();
export const customerPoolClearDealInfo = () => ({ type: ActionTypes.CUSTOMER_POOL_CLEAR });
