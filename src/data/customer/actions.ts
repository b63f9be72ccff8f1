/*
 * Loads a customer's detail into the store, from the customer endpoint or, for a visitor, from the
 * visitor endpoint. Both loaders come from one `recordLoader`, so they share the held id in
 * `customerList.detailId` and the same success action.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { recordLoader } from '@/store/recordLoader';
import type { AppThunk } from '@/store/types';
import { CustomerApi } from './CustomerApi';
import type { CustomerDetailInfo } from './types';
import { VisitorApi } from './VisitorApi';

const detailOf = recordLoader({
  heldId: ({ customerList: slice }) => slice.detailId,
  hold: (detailId) => ({ type: ActionTypes.CUSTOMER_RESET_DATAIL_DATA, detailId }),
});
/**
 * A null detail is stored as an empty object, the same value the state has before loading.
 */
const detailIs = (customerDetailInfo: CustomerDetailInfo | null) => ({
  type: ActionTypes.CUSTOMER_DETAIL_GET_SUCCESS,
  customerDetailInfo: customerDetailInfo ?? {},
});
const loadDetail = detailOf(CustomerApi.getCustomDetail, detailIs);
const loadVisitorDetail = detailOf((id) => VisitorApi.visitorDetail({ id }), detailIs);

/** Loads a customer. With `isVisitor`, `id` is the visitor's. Rejects if the request fails. */
export const getCustomerDetailInfo =
  (id: string, isVisitor = false): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch((isVisitor ? loadVisitorDetail : loadDetail)(id));

/**
 * Sent without a `detailId`, which the reducer then sets to an empty text.
 */
export const resetCustomerDetailData = () => ({ type: ActionTypes.CUSTOMER_RESET_DATAIL_DATA });
