/*
 * Lists stores with their report counts, filtered, scaled and sorted in memory. The query lives
 * here and is changed through `onQuery`; `load` takes a query and fills `rows`, from which the
 * total and the refresh state are derived on each render. Until `load` has run, the list counts as
 * empty.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { presetRange } from '@/component/useTimeRange';
import { StatisticsPage, type StatisticsQuery } from '@/screens/innerCanalManager/statistics/StatisticsPage';
import { highestFirst } from '@/screens/innerCanalManager/statistics/sorts';
import { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * Index 7 gives 木渎2店 (remainder 2, then 7 / 5 rounded down plus 1) with 7 × 37 % 50 = 9 reports.
 */
const stores = Array.from({ length: 30 }, (_, index) => ({
  storeId: index,
  storeName: `${['独墅湖', '观前街', '木渎', '狮山路', '金鸡湖'][index % 5]}${Math.floor(index / 5) + 1}店`,
  reportCount: (index * 37) % 50,
}));

/** Stores with the number of their reports in a period. */
export default function Statistics() {
  // Passed as a function so that the starting range and sort are worked out on the first render
  // only.
  const [query, setQuery] = useState<StatisticsQuery>(() => ({
    range: presetRange(),
    sort: highestFirst('报备'),
    keyword: '',
  }));
  const [rows, setRows] = useState<typeof stores>([]);
  const load = ({ range, sort, keyword }: StatisticsQuery) => {
    // Days out of thirty for the chosen preset, with 1 for an index outside the table. At index 1
    // a store with 37 reports shows 37 × 7 / 30, rounded to 9.
    const share = [1, 7, 30, 10][range.currentSeletedIndex] ?? 1;
    const found = stores
      .filter(({ storeName }) => storeName.includes(keyword))
      .map((store) => ({ ...store, reportCount: Math.round((store.reportCount * share) / 30) }));
    // Without a sort value the factor is 0, all stores compare as equal and keep their order. A
    // `seq` of 1 gives -1, highest first: 20 against 5 makes -15, so 20 leads. Other values put
    // the lowest first.
    const way = !sort.sortTypeValue ? 0 : sort.sortTypeValue.seq === 1 ? -1 : 1;
    // Sorting works in place, but on the new array from `filter` and `map`, so `stores` keeps its
    // order.
    setRows(found.sort((a, b) => way * (a.reportCount - b.reportCount)));
  };
  return (
    <StatisticsPage
      title="门店明细"
      searchPlaceholder="门店名称"
      query={query}
      onQuery={setQuery}
      load={load}
      totals={{
        record: { reportTotalCount: rows.reduce((sum, { reportCount }) => sum + reportCount, 0) },
        hasFailed: false,
        // The total is summed from `rows`, so there is nothing to fetch again.
        reload: () => undefined,
      }}
      data={rows}
      refreshState={rows.length ? RefreshState.NoMoreData : RefreshState.EmptyData}
      keyExtractor={({ storeId }) => String(storeId)}
      renderItem={({ item }) => (
        <View style={styles.card}>
          <Text style={styles.name}>{item.storeName}</Text>
          <Text style={styles.count}>{item.reportCount}</Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: scaleSize(16),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  count: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
});
