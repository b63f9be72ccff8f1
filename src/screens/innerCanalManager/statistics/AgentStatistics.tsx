/*
 * Shows one store's totals and its agents, and opens an agent's orders on a tap. `params` supplies
 * the store and the starting query; from then on `useStatistics` holds the query and passes it to
 * the `totals` and `rows` requests. Both requests go to the API of the current channel and are
 * limited to `storeId`.
 */
import { NavigationService } from '@/core/NavigationService';
import { apiOfChannel } from '@/data/innerCanalManager/statistics/ChannelApi';
import type { AgentStatisticsRow, StoreStatisticsRow } from '@/data/innerCanalManager/statistics/types';
import { useSlice } from '@/store/appStore';
import { type ChannelParams, queryOf, timeInfoOf } from './queries';
import { StatisticsCard } from './StatisticsCard';
import { StatisticsPage } from './StatisticsPage';
import { StoreHeaderCard } from './StoreHeaderCard';
import type { SortInfo } from './sorts';
import { statisticsParams, useStatistics } from './useStatistics';

interface AgentStatisticsProps {
  /**
   * May be undefined, in which case the store falls back to an empty object and `storeId` is
   * undefined.
   */
  params: (ChannelParams & { storeInfo?: StoreStatisticsRow }) | undefined;
  /** The sort order if `params` has none. */
  usualSort?: SortInfo;
}

/** A store's agents, with their order counts in a period. */
export function AgentStatistics({ params, usualSort }: AgentStatisticsProps) {
  const api = apiOfChannel(useSlice('innerCanalData').isInnerCanal);
  const { storeInfo: store = {} } = params ?? {};
  const { storeId } = store;
  const statistics = useStatistics({
    start: () => queryOf(params, usualSort),
    totals: (query) => api.getTotals({ ...statisticsParams(query), storeId }),
    // Only the rows take a sort order; the totals don't depend on one.
    rows: (query, paging) =>
      api.getAgents({
        ...paging,
        ...statisticsParams(query),
        storeId,
        orderByVO: query.sort.sortTypeValue,
      }),
    keyOf: ({ agentId }) => agentId,
  });
  // Rows that use the whole query would re-render with each letter typed into the search field.
  const { range } = statistics.query;
  /** Opens an agent's orders. `showType`: the index of the tab shown first. */
  const openOrders = ({ agentId, agentName, agentPhone }: AgentStatisticsRow, showType = 0) =>
    NavigationService.goPage(
      {
        agentId,
        storeInfo: { ...store, managerName: agentName, managerPhone: agentPhone },
        showType,
        timeInfo: timeInfoOf(range),
      },
      'InnerCanalOperationList',
    );
  // A tap on the card opens the first tab, index 0, while a tap on a count passes that count's
  // index as `showType`. The order of the counts must therefore match the order of the tabs.
  // `openOrders` also writes the agent's name and phone over the store's manager fields, which
  // `StorePeople` later reads.
  return (
    <StatisticsPage
      title="门店明细"
      searchPlaceholder="楼盘名称、楼盘地址、经纪人姓名"
      {...statistics}
      top={<StoreHeaderCard store={store} />}
      renderItem={({ item }) => (
        <StatisticsCard
          title={`经纪人：${item.agentName || '-'}`}
          phone={item.agentPhone}
          counts={item}
          link="查看明细"
          onPress={() => openOrders(item)}
          onCount={(index) => openOrders(item, index)}
        />
      )}
    />
  );
}
