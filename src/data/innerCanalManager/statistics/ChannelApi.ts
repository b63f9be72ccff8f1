/*
 * Requests the channel statistics: totals, and pages of stores, agents and operators. One factory
 * builds the same five requests for the inner and the outer channel, and `apiOfChannel` picks the
 * set.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type {
  AgentStatisticsRow,
  ChannelSortInfo,
  ChannelTotals,
  OperatorStatisticsRow,
  StoreStatisticsRow,
} from './types';

/** Selects one operator's orders: `operateUserId` in the inner channel, `outerUserId` in the outer one. */
export interface ChannelOperator {
  operateUserId?: string;
  outerUserId?: string;
}

interface TotalsQuery extends ChannelOperator {
  startTime: string;
  endTime: string;
  searchText?: string;
  storeId?: string;
}

type RowsQuery = TotalsQuery & Paging & { orderByVO: ChannelSortInfo['sortTypeValue'] };

/**
 * The channel becomes part of the path's key: 'INNER' reads `POST_INNER_CANAL_DATA` for the
 * totals. `ApiPaths` therefore needs each of these keys for both channels.
 */
const channelApi = (channel: 'INNER' | 'OUTER') => ({
  getTotals: postTo<TotalsQuery, ChannelTotals>(ApiPaths[`POST_${channel}_CANAL_DATA`]),
  getStores: postTo<RowsQuery, PageResult<StoreStatisticsRow>>(ApiPaths[`POST_${channel}_CANAL_DATA_LIST`]),
  getAgents: postTo<RowsQuery, PageResult<AgentStatisticsRow>>(
    ApiPaths[`POST_${channel}_CANAL_DATA_AGENT_LIST`],
  ),
  getOperatorTotals: postTo<TotalsQuery, ChannelTotals>(ApiPaths[`POST_${channel}_CANAL_USER_DATA`]),
  getOperators: postTo<RowsQuery, PageResult<OperatorStatisticsRow>>(
    ApiPaths[`POST_${channel}_CANAL_USER_LIST`],
  ),
});

/**
 * Both sets are built once, so `apiOfChannel` returns the same object on each call for a channel.
 */
const inner = channelApi('INNER');
const outer = channelApi('OUTER');

export const apiOfChannel = (isInnerCanal: boolean) => (isInnerCanal ? inner : outer);
