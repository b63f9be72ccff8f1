import { NavigationService } from '@/core/NavigationService';
import { apiOfChannel, type ChannelOperator } from '@/data/innerCanalManager/statistics/ChannelApi';
import { useSlice } from '@/store/appStore';
import { type ChannelParams, paramsOf, queryOf } from './queries';
import { StatisticsPage } from './StatisticsPage';
import { StoreStatisticsCard } from './StoreStatisticsCard';
import { statisticsParams, useStatistics } from './useStatistics';

interface StoreStatisticsProps {
  title: string;
  searchPlaceholder: string;
  params: ChannelParams | undefined;
  /** Only includes the stores that this person looks after. */
  operator?: ChannelOperator;
  /** The page with a store's agents, opened by a tap on the store. */
  opens: 'InnerCanalStoreData' | 'InnerCanalPeopleStoreDetail';
}

/** Stores, with their order counts in a period. */
export function StoreStatistics({ title, searchPlaceholder, params, operator, opens }: StoreStatisticsProps) {
  const api = apiOfChannel(useSlice('innerCanalData').isInnerCanal);
  const statistics = useStatistics({
    start: () => queryOf(params),
    totals: (query) => api.getTotals({ ...statisticsParams(query), ...operator }),
    rows: (query, paging) =>
      api.getStores({
        ...paging,
        ...statisticsParams(query),
        ...operator,
        orderByVO: query.sort.sortTypeValue,
      }),
    keyOf: ({ storeId }) => storeId,
  });
  // Rows that use the whole query would re-render with each letter typed into the search field.
  const { range, sort } = statistics.query;
  return (
    <StatisticsPage
      title={title}
      searchPlaceholder={searchPlaceholder}
      {...statistics}
      renderItem={({ item }) => (
        <StoreStatisticsCard
          store={item}
          onPress={() => NavigationService.goPage({ storeInfo: item, ...paramsOf({ range, sort }) }, opens)}
        />
      )}
    />
  );
}
