import type { ServerRecord } from '@/core/types';
/** Time range of the channel statistics, as handed from screen to screen. */
export interface ChannelTimeInfo {
  /** 0 today, 1 this week, 2 this month, 3 custom */
  currentSeletedIndex?: number | null;
  startTime?: string | null;
  endTime?: string | null;
  /** calendar marks by day; an empty list without a custom range */
  TimeModalShowData?: ServerRecord | unknown[] | null;
  UsedListDateRange?: string[] | null;
}

/** Sort of the channel statistics, as handed from screen to screen. */
export interface ChannelSortInfo {
  sortIndex?: number | null;
  sortType?: string | null;
  sortTypeValue?: { orderType: number; seq: number } | null;
}
