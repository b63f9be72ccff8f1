/*
 * Converts between the parameters that statistics screens hand to one another and the query a page
 * works with. `queryOf` builds a page's first query from what it was given, and `paramsOf` packs
 * period and order for the next page. The keyword isn't passed on, so each page starts with an
 * empty search.
 */
import { presetRange } from '@/component/useTimeRange';
import type { ChannelSortInfo, ChannelTimeInfo } from '@/data/innerCanalManager/statistics/types';
import type { StatisticsQuery } from './StatisticsPage';
import { DEFAULT_SORT, highestFirst, type SortInfo } from './sorts';

/** The filters and sort order that one statistics page passes to the next. */
export interface ChannelParams {
  timeInfo?: ChannelTimeInfo;
  sortInfo?: ChannelSortInfo;
}

/** Returns the initial query of a page. The default period is this month. */
export function queryOf(
  { timeInfo, sortInfo }: ChannelParams = {},
  usualSort = highestFirst('报备'),
): StatisticsQuery {
  // Fills in each missing part of the period separately, not just a missing period as a whole.
  const month = presetRange();
  return {
    range: {
      currentSeletedIndex: timeInfo?.currentSeletedIndex ?? month.currentSeletedIndex,
      startTime: timeInfo?.startTime ?? month.startTime,
      endTime: timeInfo?.endTime ?? month.endTime,
      usedListDateRange: timeInfo?.UsedListDateRange ?? [],
    },
    sort: sortInfo ? sortOf(sortInfo) : usualSort,
    keyword: '',
  };
}

/**
 * Parameters with a `sortInfo` but no `sortTypeValue` mean that the default order was chosen. That
 * choice is kept, whereas a missing `sortInfo` yields `usualSort`.
 */
const sortOf = ({ sortIndex, sortType, sortTypeValue }: ChannelSortInfo): SortInfo =>
  sortTypeValue ? { sortIndex: sortIndex ?? null, sortType: sortType ?? '', sortTypeValue } : DEFAULT_SORT;

/**
 * The list of dates is spelled with a capital U in the parameters and a small u in the query;
 * `queryOf` does the reverse renaming.
 */
export const timeInfoOf = ({ usedListDateRange, ...range }: StatisticsQuery['range']): ChannelTimeInfo => ({
  ...range,
  UsedListDateRange: usedListDateRange,
});

export const paramsOf = ({ range, sort }: Pick<StatisticsQuery, 'range' | 'sort'>): ChannelParams => ({
  timeInfo: timeInfoOf(range),
  sortInfo: sort,
});
