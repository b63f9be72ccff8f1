/*
 * Defines which filters each kind of order list offers and how the applied choices become a
 * request. Each list gets a status filter of its own, with the agency filter added last; revisits
 * also filter by count. The request reads only the applied fields (`status`, `count`, `companyId`,
 * `usedDateRange`), so choices still pending in a menu don't affect the rows.
 */
import type { ChoiceGroup } from '@/core/lists/filters/definition';
import { listFilters, orderDays } from '@/core/lists/filters/listFilters';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { auditCodes, dealStates, signSaleCodes, statusChoices, subscribeCodes } from '@/utils/orderStatus';
import { EstateOperationApi } from './EstateOperationApi';
import type { OperationListItem } from './types';

interface Choice {
  key: number | string;
  value: string;
}

/** Filter choices of the order lists. */
export interface OrderChoices {
  /** The days picked in the filter menu; `usedDateRange` has the applied ones. */
  dateRange: string[];
  usedDateRange: string[];
  statusKeys: number[];
  status: number[];
  companyKeys: string[];
  companyId: string;
  /** Only the list of revisits has this filter, "复访次数". */
  countKeys?: number[];
  count?: number[];
  /** The agencies to choose from. */
  companies?: Choice[];
}

/**
 * `Object.entries` returns the codes as strings; they become numbers again to fit `status:
 * number[]`.
 */
const dealChoices = Object.entries(dealStates).map(([code, { text }]) => ({
  key: Number(code),
  value: text,
}));

/**
 * The index starts at 0, so "一次" gets the key 1 and "五次以上" the key 6.
 */
const countChoices = ['一次', '二次', '三次', '四次', '五次', '五次以上'].map((count, index) => ({
  key: index + 1,
  value: `复访${count}`,
}));

const status = (title: string, options: Choice[]): ChoiceGroup<OrderChoices> => ({
  title,
  options,
  text: 'value',
  valueField: 'key',
  pending: 'statusKeys',
  applied: 'status',
});
const several = { multiple: true };
/**
 * For filters with a single choice. The request for revisits sends only the first element of
 * `status` and `count`, so a second choice would be dropped there.
 */
const one = { pendingIsArray: true, column: 3 };

const revisitCount: ChoiceGroup<OrderChoices> = {
  ...one,
  title: '复访次数',
  options: countChoices,
  text: 'value',
  valueField: 'key',
  pending: 'countKeys',
  applied: 'count',
};

const agency: ChoiceGroup<OrderChoices> = {
  title: '代理商渠道',
  options: ({ companies }) => companies,
  text: 'value',
  valueField: 'key',
  pendingIsArray: true,
  // Only two columns, since agencies have long names.
  column: 2,
  pending: 'companyKeys',
  applied: 'companyId',
  appliedField: 'key',
  appliedNone: '',
};

/**
 * Appends `agency` after the given groups, so a new list gets that filter without naming it.
 */
const filteredBy = (...groups: ChoiceGroup<OrderChoices>[]) => ({
  filters: listFilters<OrderChoices>({
    days: orderDays,
    groups: [...groups, agency],
  }),
});

export type OrderKindName =
  'report' | 'takeLook' | 'takeLookAgain' | 'subscribe' | 'draft' | 'finishedSale' | 'agent';

/**
 * `takeLookAgain` is absent because its query has other field names; `request` handles it before
 * looking up a kind here.
 */
const requests = {
  report: EstateOperationApi.getReportList,
  takeLook: EstateOperationApi.getTakeLookList,
  subscribe: EstateOperationApi.getSubscribeList,
  draft: EstateOperationApi.getDraftList,
  finishedSale: EstateOperationApi.getFinishedSaleList,
  agent: EstateOperationApi.getAgentList,
};

/** The lists of orders, from reports to sales. `agent` is the list of deals. */
export const orderLists: ListsDefinition<OrderKindName, OrderChoices, OperationListItem> = {
  lists: {
    report: filteredBy({ ...status('报备单状态', statusChoices(auditCodes)), ...several }),
    takeLook: filteredBy({ ...status('带看单状态', statusChoices(auditCodes)), ...several }),
    takeLookAgain: filteredBy({ ...status('复访单状态', statusChoices(auditCodes)), ...one }, revisitCount),
    subscribe: filteredBy({ ...status('认购单状态', statusChoices(subscribeCodes)), ...several }),
    draft: filteredBy({ ...status('草网签状态', statusChoices(signSaleCodes)), ...several }),
    finishedSale: filteredBy({ ...status('成销单状态', statusChoices(signSaleCodes)), ...several }),
    agent: filteredBy({ ...status('成交单状态', dealChoices), ...one }),
  },
  keyOf: ({ id }) => id,
  reloadOn: ['orders', 'statements', 'customers'],
  request({ keyword, status, count, companyId, usedDateRange }, kind, paging) {
    // With no days applied, both ends are null. With a single day, `to` falls back to `from`, so
    // that day is both start and end.
    const [from = null, to = from] = usedDateRange;
    const query = { ...paging, searchText: keyword, cooperativeCompanyId: companyId };
    // Revisits are filtered by the time of the viewing, not of creation, and take one status
    // instead of an array. An empty choice becomes null, while `??` keeps a code of 0. Returning
    // here also narrows `kind` to the keys of `requests`.
    if (kind === 'takeLookAgain')
      return EstateOperationApi.getTakeLookAgainList({
        ...query,
        status: status[0] ?? null,
        takeLookAgainCount: count?.[0] ?? null,
        takeLookTimeStart: from,
        takeLookTimeEnd: to,
      });
    return requests[kind]({ ...query, status, createTimeStart: from, createTimeEnd: to });
  },
};
