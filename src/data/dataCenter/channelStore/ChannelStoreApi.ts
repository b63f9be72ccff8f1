/*
 * Requests the report figures of channel stores: totals, a paged table and a paged list of stores
 * to pick from. The city tree nests areas in cities and trades in areas, matching the three ids by
 * which the totals and the table are narrowed. Both share one set of filters, to which the totals
 * add `timeType` and the table adds paging and `orderBy`.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';

export interface ChannelStoreCity {
  id: string;
  cityName: string;
  areaLists: { id: string; areaName: string; tradeLists: { id: string; tradeName: string }[] }[];
}

interface ChannelStoreRequest {
  startTime: string;
  endTime: string | null;
  /** What `search` must match: "1" store name, "2" outer-channel specialist. May be "" without a search. */
  queryType: string;
  search: string;
  cityId: string;
  areaId: string;
  tradeId: string;
}

/**
 * The whole answer can be null, and so can each number in it, so both levels need a fallback
 * before display.
 */
export interface ChannelStoreTotals {
  companyNumTotal?: number | null;
  storeNumTotal?: number | null;
  agentNumTotal?: number | null;
  reportNumTotal?: number | null;
}

/**
 * Every field is optional, even `id`, so a row can't be assumed to have a key.
 */
export interface ChannelStoreTableRow {
  id?: string;
  cityName?: string;
  companyName?: string;
  storeName?: string;
  areaTrade?: string;
  legalPersonName?: string;
  legalPersonMobile?: string;
  agentName?: string;
  reportNum?: string;
  externalName?: string;
}

export const ChannelStoreApi = {
  getReportCityData: () => get<ChannelStoreCity[]>(ApiPaths.GET_REPORT_CITY_DATA, null, { isList: true }),
  getChannelStoreDetail: postTo<ChannelStoreRequest & { timeType: string }, ChannelStoreTotals | null>(
    ApiPaths.GET_CHANNEL_STORE_DETAIL,
  ),
  getChannelStoreStoreList: postTo<Paging & { keyword: string }, PageResult<{ id: string; name: string }>>(
    ApiPaths.GET_CHANNEL_STORE_LIST,
  ),
  /** `orderBy`: 1 fewest reports first, 2 most reports first, 0 unsorted. */
  getChannelStoreTableData: postTo<
    ChannelStoreRequest & Paging & { orderBy: number },
    PageResult<ChannelStoreTableRow>
  >(ApiPaths.GET_CHANNEL_STORE_TABLE_DATA),
};
