/*
 * Creates the actions of the order lists: loading pages, changing fields, switching tabs and
 * resetting. familyCreators gets the list definitions, the slice's name and requestOf, which turns
 * the filters in force into a function that fetches one page.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import type { PageRequest } from '@/store/pagedList';
import { EstateOperationApi } from './EstateOperationApi';
import { type OrderList, type OrderListName, orderLists } from './lists';
import type { OperationListItem } from './types';

/**
 * Revisits are absent because their query has another shape; requestOf deals with them before it
 * looks in here.
 */
const requests = {
  report: EstateOperationApi.getReportList,
  takeLook: EstateOperationApi.getTakeLookList,
  subscribe: EstateOperationApi.getSubscribeList,
  draft: EstateOperationApi.getDraftList,
  finishedSale: EstateOperationApi.getFinishedSaleList,
  agent: EstateOperationApi.getAgentList,
};

export const estateOperationSwitchTab = (tabIndex: number) => ({
  type: ActionTypes.ESTATE_OPERATION_SWITCH_TAB,
  tabIndex,
});

export const estateOperationChangePara = fieldSetter('ESTATE_OPERATION_CHANGE_PARA', [
  'paraType',
  'paraValue',
]);

export const resetEstateOperation = () => ({ type: ActionTypes.RESET_ESTATE_OPERATION_STATE });

function requestOf(list: OrderList, kind: OrderListName): PageRequest<OperationListItem> {
  // No days give null for both ends, and a single day d gives d for both, so the range covers that
  // day alone.
  const [from = null, to = from] = list.UsedListDateRange;
  const query = { searchText: list.ListSearchText, cooperativeCompanyId: list.ListCompanyId };
  // Revisits are asked for by one status and one count. `??` rather than `||` keeps a status of 0,
  // which would otherwise be sent as null.
  if (kind === 'takeLookAgain')
    return (paging) =>
      EstateOperationApi.getTakeLookAgainList({
        ...paging,
        ...query,
        status: list.ListStatus[0] ?? null,
        takeLookAgainCount: list.ListCount?.[0] ?? null,
        takeLookTimeStart: from,
        takeLookTimeEnd: to,
      });
  // The filters are read before this function is returned, so each page fetched through it answers
  // the same query.
  return (paging) =>
    requests[kind]({
      ...paging,
      ...query,
      status: list.ListStatus,
      createTimeStart: from,
      createTimeEnd: to,
    });
}

export const orderCreators = familyCreators({
  shows: ['orders', 'statements', 'customers'],
  family: orderLists,
  slice: 'estateOperation',
  request: requestOf,
  change: estateOperationChangePara,
  selectTab: estateOperationSwitchTab,
  reset: resetEstateOperation,
});
