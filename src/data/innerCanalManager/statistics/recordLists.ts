/*
 * Describes an agent's five order lists, with their filters and requests. `recordLists` fixes the
 * owner, the channel and the initial days, and the returned definition turns applied filters and
 * paging into a request for the chosen list. Choices made in a panel stay in `dateRange` and
 * `statusKeys` until they are applied to `usedDateRange` and `status`, which the request reads.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { postTo } from '@/core/api';
import { listFilters } from '@/core/lists/filters/listFilters';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import { rangeText } from '@/utils/dayRange';
import {
  auditCodes,
  channelWithdrawalCodes,
  statusChoices,
  viewingSubscriptionCodes,
} from '@/utils/orderStatus';
import type { OperationRecordRow } from './types';

/** Filter choices of the order lists. */
export interface RecordChoices {
  /** The days chosen in the panel; `usedDateRange` has the applied ones. */
  dateRange: string[];
  usedDateRange: string[];
  statusKeys: number[];
  status: number[];
}

export type RecordListName = 'report' | 'takeLook' | 'subscribe' | 'draft' | 'finishedSale';

/** The agent and store whose orders are listed. */
interface RecordOwner {
  agentId: string;
  storeId: string;
}

type RecordQuery = Paging &
  RecordOwner & {
    searchText: string;
    statusList: number[];
    startTime: string | null;
    endTime: string | null;
  };

const recordPage = (url: string) =>
  postTo<RecordQuery, PageResult<OperationRecordRow>>(url, { codes: ['status', 'subscribeStatus'] });

/**
 * The keys match `RecordListName`, so `request` can pick the function by the list's kind.
 */
const requestsOf = (channel: 'INNER' | 'OUTER') => ({
  report: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_REPORT_LIST`]),
  takeLook: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_TAKELOOK_LIST`]),
  subscribe: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_SUBSCRIPTION_LIST`]),
  draft: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_SIGN_LIST`]),
  finishedSale: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_SALES_LIST`]),
});

const inner = requestsOf('INNER');
const outer = requestsOf('OUTER');

const audited = statusChoices(auditCodes);
const ended = statusChoices(channelWithdrawalCodes);
/** Filter options for orders that have led to a viewing, a draft contract or a sale. */
const visited = { key: 4, value: '带看' };
/**
 * The `key` is what reaches the backend in `statusList`; the `value` is the text of the option.
 */
const signed = { key: 6, value: '草网签' };
const sold = { key: 7, value: '成销' };

/**
 * Builds a filter with a day range and a multiple choice of statuses. The lists differ just in the
 * three arguments, as their state has the same fields.
 */
const filters = (caption: string, title: string, options: object[]) =>
  listFilters<RecordChoices>({
    days: {
      caption,
      atEnd: true,
      // Reads the applied days, so the label doesn't follow a choice that is still pending.
      label: ({ usedDateRange }) => rangeText(usedDateRange),
      pending: 'dateRange',
      applied: 'usedDateRange',
      sameDayTwice: true,
    },
    groups: [
      {
        title,
        options,
        text: 'value',
        valueField: 'key',
        multiple: true,
        pending: 'statusKeys',
        applied: 'status',
      },
    ],
  });

/**
 * The record type requires an entry for each list name, so a new kind of list doesn't compile
 * without its filters.
 */
const filtersOf: Record<RecordListName, ReturnType<typeof filters>> = {
  report: filters('报备单创建时间', '报备单状态', [...audited, visited]),
  takeLook: filters('带看时间', '带看单状态', audited),
  subscribe: filters('认购时间', '认购单状态', [
    ...statusChoices(viewingSubscriptionCodes),
    signed,
    sold,
    ...ended,
  ]),
  draft: filters('草网签日期', '草网签状态', [...audited, sold, ...ended]),
  finishedSale: filters('成销日期', '成销单状态', [...audited, ...ended]),
};

/** An agent's orders, one list for each kind. `days`: the initial date filter. */
export function recordLists(
  owner: RecordOwner,
  isInnerCanal: boolean,
  days: string[] = [],
): ListsDefinition<RecordListName, RecordChoices, OperationRecordRow> {
  // Pending and applied days start out equal, so the first request already uses `days` and the
  // panel starts with the same choice.
  const initial = { dateRange: days, usedDateRange: days };
  const list = (kind: RecordListName) => ({ filters: filtersOf[kind], initial });
  return {
    lists: {
      report: list('report'),
      takeLook: list('takeLook'),
      subscribe: list('subscribe'),
      draft: list('draft'),
      finishedSale: list('finishedSale'),
    },
    // Rows with the same `id` but different report numbers still get different keys.
    keyOf: ({ id, reportNum }) => `${id} ${reportNum}`,
    reloadOn: ['orders'],
    request({ keyword, status, usedDateRange }, kind, paging) {
      // A single day fills both ends: ['d1'] gives 'd1' as start and end. An empty range gives
      // null for both.
      const [startTime = null, endTime = startTime] = usedDateRange;
      const query = { ...paging, ...owner, searchText: keyword, statusList: status, startTime, endTime };
      // The channel is fixed when `recordLists` is called, so switching channels needs a new
      // definition.
      return (isInnerCanal ? inner : outer)[kind](query);
    },
  };
}
