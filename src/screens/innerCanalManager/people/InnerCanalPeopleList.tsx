/*
 * Lists the staff of the current channel with their order counts, for the inner and the outer
 * channel alike. The channel flag in the store decides the title, the page view name and the API.
 * useStatistics holds the query and fetches totals and rows, and StatisticsPage draws them. A tap
 * on a card opens that person's stores with the same period and sort order.
 */
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { apiOfChannel } from '@/data/innerCanalManager/statistics/ChannelApi';
import { StatisticsPage } from '@/screens/innerCanalManager/statistics/StatisticsPage';
import { statisticsParams, useStatistics } from '@/screens/innerCanalManager/statistics/useStatistics';
import { useSlice } from '@/store/appStore';
import { paramsOf, queryOf } from '../statistics/queries';
import { StatisticsCard } from '../statistics/StatisticsCard';
import { operatorLabel } from '../statistics/storeRows';

/** A channel's staff, with their stores' order counts in a period. */
export default function InnerCanalPeopleList() {
  // Set before this page opens, as InnerCanalManager does in its rows' onPress.
  const { isInnerCanal } = useSlice('innerCanalData');
  usePageViewWhileMounted({
    pageName: isInnerCanal ? 'InnerCanalPeopleList' : 'OuterCanalPeopleList',
    pageUrl: './innerCanalManager/innerCanalPeople/innerCanalPeopleList',
  });
  const api = apiOfChannel(isInnerCanal);
  const statistics = useStatistics({
    start: queryOf,
    // Totals take the same filters as the rows but no sort order, which could not change a sum.
    totals: (query) => api.getOperatorTotals(statisticsParams(query)),
    rows: (query, paging) =>
      api.getOperators({ ...paging, ...statisticsParams(query), orderByVO: query.sort.sortTypeValue }),
    // The user id identifies a row, so it has to be unique within the list.
    keyOf: ({ userId }) => userId,
  });
  // The rows don't use `query` itself: it changes with each letter typed into the search.
  const { range, sort } = statistics.query;
  return (
    <StatisticsPage
      title={isInnerCanal ? '内渠人员' : '外渠人员'}
      searchPlaceholder="运营姓名、电话、报备编号、认购编号"
      {...statistics}
      renderItem={({ item }) => (
        <StatisticsCard
          title={`${operatorLabel(isInnerCanal)}：${item.userName || '-'}`}
          phone={item.userPhone}
          counts={item}
          link="查看门店"
          onPress={() =>
            NavigationService.goPage(
              { userId: item.userId, ...paramsOf({ range, sort }) },
              'InnerCanalPeopleStoreData',
            )
          }
        />
      )}
    />
  );
}
