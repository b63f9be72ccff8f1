import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import { recordLoader } from '@/store/recordLoader';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { requestSales } from './changeableSales';
import { sellingChangeKinds, sellingChangeLists } from './lists';
import { saleOrders } from './reducer';
import { requestSellingChange } from './requestSellingChange';
import { sellingChangeStore } from './sellingChangeStore';

export {
  resetSellingChangeTab,
  updateSellingChangeParam,
  updateSellingChangeTabIndex,
} from './sellingChangeStore';

const sales = listCreators(({ sellingChange }: RootState) => sellingChange, saleOrders, {
  request:
    ({ addChangeSelectListSearchText: search }, tab: number) =>
    (paging) =>
      requestSales(search, tab, paging),
});

export const reloadSellingChangeSelectList = sales.refresh;

const noList = async () => undefined;

/** The changes of a tab, or with `isSelect` the sales that can be changed in its way. */
export function refreshSellingChangeList(
  tab: number,
  isCheck = false,
  isSelect = false,
): AppThunk<Promise<void>> {
  if (isSelect) return sales.restart(tab);
  const kind = sellingChangeKinds[tab];
  return kind ? sellingChangeStore.refresh(kind, isCheck) : noList;
}

export function loadSellingChangeList(
  tab: number,
  _isCheck = false,
  isSelect = false,
): AppThunk<Promise<void>> {
  if (isSelect) return sales.load();
  const kind = sellingChangeKinds[tab];
  return kind ? sellingChangeStore.load(kind) : noList;
}

export const clearSellingChangeSelectAddList = () => ({
  type: ActionTypes.RESET_SELLING_CHANGE_ADD_CHANGE_SELECT,
});

/** Clears the status that is being picked in the tab in sight. */
export const resetSellingChangeList = (): AppThunk => (dispatch, getState) => {
  const kind = sellingChangeKinds[getState().sellingChange.tabIndex];
  if (kind) dispatch({ type: sellingChangeLists.lists[kind].typeOf('RESET_FILTER') });
};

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
