import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import { recordLoader } from '@/store/recordLoader';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { sellingChangeKinds, sellingChangeLists } from './lists';
import { type SellingChangeState, saleOrders } from './reducer';
import { SellingChangeApi } from './SellingChangeApi';
import { sellingChangeStore } from './sellingChangeStore';
import type { SellingChangeRecord } from './types';

export {
  resetSellingChangeTab,
  updateSellingChangeParam,
  updateSellingChangeTabIndex,
} from './sellingChangeStore';

const sales = listCreators(({ sellingChange }: RootState) => sellingChange, saleOrders, {
  request({ addChangeSelectListSearchText: searchText }, tab: number) {
    const query = { searchText, startTime: null, endTime: null, time: [], isCheck: false, type: tab + 1 };
    return (paging) => SellingChangeApi.getSellingChangeSelectList({ ...paging, ...query });
  },
});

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

/** One change by its id, or new ones for picked sales. */
export type SellingChangeQuery = { tabIndex: number } & ({ id: string } | { sellIds: string[] });

async function newChanges(
  sellIds: string[],
  tabIndex: number,
  isShowLoading: boolean,
): Promise<SellingChangeRecord[] | undefined> {
  const groups = await SellingChangeApi.getSellingChangeSelectedList(sellIds, isShowLoading);
  if (groups === undefined) return undefined;
  return (groups ?? [])
    .flatMap(({ signChooseListDTOS }) => signChooseListDTOS ?? [])
    .flatMap((sale) => sale ?? [])
    .map((sale) => ({
      ...sale,
      type: tabIndex + 1,
      paymentFrom: sale.payment,
      commissionFrom: sale.commission,
      companyIncomeFrom: sale.companyIncome,
      dealPrizeFrom: sale.dealPrize,
    }));
}

export const clearSellingChangeDetail = (key = '') => ({
  type: ActionTypes.RESET_SELLING_CHANGE_DETAIL,
  key,
});

/** The place of the detail is kept for the query that fills it, as JSON text. */
export const getSellingChangeDetail = recordLoader({
  heldId: ({ sellingChange }) => sellingChange.sellingChangeDetailKey,
  hold: clearSellingChangeDetail,
})(
  (key, isShowLoading): Promise<SellingChangeState['sellingChangeDetail'] | null | undefined> => {
    const query = JSON.parse(key) as SellingChangeQuery;
    const { tabIndex } = query;
    return 'id' in query
      ? SellingChangeApi.getSellingChangeDetail({ id: query.id, isAdd: false, tabIndex }, isShowLoading)
      : newChanges(query.sellIds, tabIndex, isShowLoading);
  },
  (detail) => ({
    type: ActionTypes.UPDATE_SELLING_CHANGE_PARAM,
    paraKey: 'sellingChangeDetail',
    paraValue: detail ?? {},
  }),
);
