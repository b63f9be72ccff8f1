import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import type { PageRequest } from '@/store/pagedList';
import type { AppThunk } from '@/store/types';
import { EstateOperationApi } from './EstateOperationApi';
import { type OrderListName, type OrderLists, orderListOf, orderLists } from './lists';
import type { EstateOperationState } from './reducer';
import type { OperationListItem, TakeLookAgainRecord } from './types';

const requests = {
  report: EstateOperationApi.getReportList,
  takeLook: EstateOperationApi.getTakeLookList,
  subscribe: EstateOperationApi.getSubscribeList,
  draft: EstateOperationApi.getDraftList,
  finishedSale: EstateOperationApi.getFinishedSaleList,
  agent: EstateOperationApi.getAgentList,
};

function requestOf(slice: OrderLists, name: OrderListName): PageRequest<OperationListItem> {
  const list = orderListOf(slice, name);
  const [from = null, to = from] = list.UsedListDateRange;
  const query = { searchText: list.ListSearchText, cooperativeCompanyId: list.ListCompanyId };
  if (name === 'takeLookAgain')
    return (paging) =>
      EstateOperationApi.getTakeLookAgainList({
        ...paging,
        ...query,
        status: list.ListStatus[0] ?? null,
        takeLookAgainCount: slice.takeLookAgainListCount[0] ?? null,
        takeLookTimeStart: from,
        takeLookTimeEnd: to,
      });
  return (paging) =>
    requests[name]({
      ...paging,
      ...query,
      status: list.ListStatus,
      createTimeStart: from,
      createTimeEnd: to,
    });
}

const creatorsOf = (name: OrderListName) =>
  listCreators<OrderLists, OperationListItem, []>(
    ({ estateOperation }) => estateOperation,
    orderLists[name],
    {
      request: (slice) => requestOf(slice, name),
      filterInForce: (slice) => ({
        [`${name}ListStatusKeys`]: [...slice[`${name}ListStatus`]],
        [`${name}ListCompanyKeys`]: [slice[`${name}ListCompanyId`]],
        ...(name === 'takeLookAgain' && { takeLookAgainListCountKeys: [...slice.takeLookAgainListCount] }),
      }),
    },
  );

export const {
  refresh: refreshReportList,
  load: loadReportList,
  resetFilter: resetReportFilter,
  proofFilterIndex: proofReportFilterIndex,
} = creatorsOf('report');

export const {
  refresh: refreshTakeLookList,
  load: loadTakeLookList,
  resetFilter: resetTakeLookFilter,
  proofFilterIndex: proofTakeLookFilterIndex,
} = creatorsOf('takeLook');

export const {
  refresh: refreshSubscribeList,
  load: loadSubscribeList,
  resetFilter: resetSubscribeFilter,
  proofFilterIndex: proofSubscribeFilterIndex,
} = creatorsOf('subscribe');

export const {
  refresh: refreshDraftList,
  load: loadDraftList,
  resetFilter: resetDraftFilter,
  proofFilterIndex: proofDraftFilterIndex,
} = creatorsOf('draft');

export const {
  refresh: refreshFinishedSaleList,
  load: loadFinishedSaleList,
  resetFilter: resetFinishedSaleFilter,
  proofFilterIndex: proofFinishedSaleFilterIndex,
} = creatorsOf('finishedSale');

export const {
  refresh: refreshAgentList,
  load: loadAgentList,
  resetFilter: resetAgentFilter,
  proofFilterIndex: proofAgentFilterIndex,
} = creatorsOf('agent');

export const {
  refresh: refreshTakeLookAgainList,
  load: loadTakeLookAgainList,
  resetFilter: resetTakeLookAgainFilter,
  proofFilterIndex: proofTakeLookAgainFilterIndex,
} = creatorsOf('takeLookAgain');

/** The lists in which an order shows, whatever was done with it: recorded, audited or withdrawn. */
const listsWith = {
  report: [refreshReportList],
  takeLook: [refreshReportList, refreshTakeLookList],
  takeLookAgain: [refreshTakeLookList, refreshTakeLookAgainList],
  subscribe: [refreshSubscribeList, refreshTakeLookList, refreshAgentList],
};

/** Brings the lists up to date after an order of that kind was changed. */
export const refreshListsWith =
  (kind: keyof typeof listsWith): AppThunk =>
  (dispatch) => {
    for (const refresh of listsWith[kind]) dispatch(refresh());
  };

export const estateOperationSwitchTab = (tabIndex: number) => ({
  type: ActionTypes.ESTATE_OPERATION_SWITCH_TAB,
  tabIndex,
});

export const estateOperationChangePara =
  (paraType: keyof EstateOperationState, paraValue: unknown, callback?: () => void): AppThunk =>
  (dispatch) => {
    dispatch({ type: ActionTypes.ESTATE_OPERATION_CHANGE_PARA, paraType, paraValue });
    callback?.();
  };

export const resetEstateOperation = () => ({ type: ActionTypes.RESET_ESTATE_OPERATION_STATE });

const changeTakeLookRow =
  (index: number, id: string, change: Partial<OperationListItem>): AppThunk =>
  (dispatch, getState) => {
    const rows = getState().estateOperation.takeLookListData;
    // The list may have been refreshed meanwhile.
    if (rows[index]?.id !== id) return;
    const listData = rows.map((row, position) => (position === index ? { ...row, ...change } : row));
    dispatch({ type: ActionTypes.ESTATE_OPERATION_TAKE_LOOK_RELOAD, listData });
  };

/** Shows or hides the subscriptions of a viewing in the list. */
export const reloadTakeLookList = (index: number, { id, isUnfold }: OperationListItem) =>
  changeTakeLookRow(index, id, { isUnfold: !isUnfold });

/**
 * Shows or hides the revisits of a viewing in the list. Without a place in the list, which -1 stands for, they are
 * only fetched.
 */
export const getTakeLookAgainList =
  (
    index: number,
    { id, takeLookAgainList = [] }: Pick<OperationListItem, 'id' | 'takeLookAgainList'>,
  ): AppThunk<Promise<TakeLookAgainRecord[]>> =>
  async (dispatch) => {
    const isOpen = takeLookAgainList.length > 0;
    const answer = isOpen
      ? undefined
      : await EstateOperationApi.getTakeLookAgainList({ page: 1, size: 999, takeLookId: id });
    const revisits = answer?.data ?? [];
    if (index >= 0) dispatch(changeTakeLookRow(index, id, { takeLookAgainList: revisits }));
    return revisits;
  };
