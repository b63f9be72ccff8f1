import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import { recordLoader } from '@/store/recordLoader';
import type { RootState } from '@/store/rootReducer';
import { requestSales } from './changeableSales';
import { saleOrders } from './reducer';
import { requestSellingChange } from './requestSellingChange';

export { updateSellingChangeParam } from './sellingChangeCreators';

const sales = listCreators(({ sellingChange }: RootState) => sellingChange, saleOrders, {
  request:
    ({ addChangeSelectListSearchText: search }, tab: number) =>
    (paging) =>
      requestSales(search, tab, paging),
});

/** The sales that can be changed in the way of a tab. */
export const refreshSellingChangeSelectList = sales.restart;
export const reloadSellingChangeSelectList = sales.reload;
export const loadSellingChangeSelectList = sales.load;
export const clearSellingChangeSelectAddList = () => ({
  type: ActionTypes.RESET_SELLING_CHANGE_ADD_CHANGE_SELECT,
});

export const clearSellingChangeDetail = (key = '') => ({
  type: ActionTypes.RESET_SELLING_CHANGE_DETAIL,
  key,
});

/** The place of the detail is kept for the query that fills it, as JSON text. */
export const getSellingChangeDetail = recordLoader({
  heldId: ({ sellingChange }) => sellingChange.sellingChangeDetailKey,
  hold: clearSellingChangeDetail,
})(
  (key) => requestSellingChange(JSON.parse(key)),
  (detail) => ({ type: ActionTypes.SELLING_CHANGE_DETAIL_GET_SUCCESS, detail: detail ?? {} }),
);
