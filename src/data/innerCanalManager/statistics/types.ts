import type { NewHouseSubscribeVO } from '@/data/estateOperation/types';

/** Time range of the channel statistics, as passed between screens. */
export interface ChannelTimeInfo {
  /** 0 today, 1 this week, 2 this month, 3 custom */
  currentSeletedIndex?: number | null;
  startTime?: string | null;
  endTime?: string | null;
  /** The days of a custom range: one, or the first and the last. */
  UsedListDateRange?: string[] | null;
}

/** Sort order of the channel statistics, as passed between screens. */
export interface ChannelSortInfo {
  sortIndex?: number | null;
  sortType?: string | null;
  sortTypeValue?: { orderType?: number; type?: number; seq: 0 | 1 } | null;
}

export interface ChannelTotals {
  storeTotalCount?: number;
  reportTotalCount?: number;
  takeLookTotalCount?: number;
  subscribeTotalCount?: number;
  signTotalCount?: number;
  sellTotalCount?: number;
}

export interface OrderCounts {
  reportCount?: number;
  takeLookCount?: number;
  subscribeCount?: number;
  signCount?: number;
  sellCount?: number;
}

export interface StoreStatisticsRow extends OrderCounts {
  storeId?: string;
  storeName?: string;
  brandName?: string;
  storeRegionName?: string;
  storeDistrictName?: string;
  storeAddress?: string;
  managerName?: string;
  managerPhone?: string;
  /** The store's operator in the inner channel, its specialist in the outer one. */
  operateUserName?: string;
  operateUserPhone?: string;
}

export interface AgentStatisticsRow extends OrderCounts {
  agentId: string;
  agentName?: string;
  agentPhone?: string;
}

export interface OperatorStatisticsRow extends OrderCounts {
  userId: string;
  userName?: string;
  userPhone?: string;
}

/** An order in a channel's lists. Ids of steps not yet reached are empty. */
export interface OperationRecordRow {
  id: string;
  reportId?: string;
  takeLookId?: string;
  subscribeId?: string;
  signId?: string;
  sellId?: string;
  /** The codes depend on the order's kind. */
  status?: number | null;
  statusString?: string | null;
  reportNum?: string | null;
  subscribeNum?: string | null;
  houseName?: string | null;
  houseAddress?: string | null;
  createTime?: string | null;
  expectArriveTime?: string | null;
  protectEndTime?: string | null;
  takeLookTime?: string | null;
  subscribeTime?: string | null;
  commission?: number | string | null;
  dealPrize?: number | string | null;
  newHouseSubscribeListVOS?: NewHouseSubscribeVO[] | null;
}
