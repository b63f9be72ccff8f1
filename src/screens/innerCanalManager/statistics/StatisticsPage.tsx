/*
 * Lays out a statistics page: header, period and sort bar, refreshable list with totals on top,
 * and a search layer. It keeps no query itself; the owner passes `query`, receives changes through
 * `onQuery` and fetches through `load`. A new period, order or submitted keyword does both at
 * once, whereas typing a keyword only updates the query. `load` runs once on mount, so the owner
 * need not start the first request.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HeaderAction } from '@/component/lists/TabHeader';
import { SearchLayer, type SearchLayerHandle, searchIcon } from '@/component/SearchLayer';
import { RefreshListView, type RefreshListViewProps } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import type { RecordResult } from '@/core/useRecord';
import type { TimeRange } from '@/utils/dayRange';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { StatisticsTotalsHeader, type Totals } from './StatisticsTotalsHeader';
import type { SortEntry, SortInfo } from './sorts';
import { TimeRangeSortHeader, type TimeRangeSortHeaderHandle } from './TimeRangeSortHeader';

/**
 * What the user has chosen: period, order and search text. Pages replace it as a whole and don't
 * mutate it.
 */
export interface StatisticsQuery {
  range: TimeRange;
  sort: SortInfo;
  keyword: string;
}

/**
 * The props of the list pass through to `RefreshListView`, apart from `onHeaderRefresh`, which the
 * page sets itself so that pulling down reloads the current query.
 */
type StatisticsPageProps<Row> = Omit<RefreshListViewProps<Row>, 'onHeaderRefresh'> & {
  title: string;
  /** Shown beside the search button. */
  action?: HeaderAction;
  searchPlaceholder: string;
  query: StatisticsQuery;
  onQuery: (query: StatisticsQuery) => void;
  /** Loads the query's first rows, and with `withTotals` also its totals. */
  load: (query: StatisticsQuery, withTotals: boolean) => void;
  /** Undefined hides the row of totals. */
  totals?: RecordResult<Totals>;
  /** Shown above the totals. */
  top?: ReactNode;
  sortData?: readonly SortEntry[];
  /** Shows an export's progress, above the list. */
  progress?: ReactNode;
};

/** A page of counts for a period: rows, with their totals above. */
export function StatisticsPage<Row>(props: StatisticsPageProps<Row>) {
  const { title, action, searchPlaceholder, query, onQuery, load, totals, top, sortData, ...others } = props;
  // `progress` is split off because it is rendered above the list; what remains in `list` is
  // spread onto `RefreshListView`.
  const { progress, ...list } = others;
  const search = useRef<SearchLayerHandle>(null);
  const header = useRef<TimeRangeSortHeaderHandle>(null);
  // As an effect event, `open` can read the current `load` and `query` without being a dependency,
  // so the effect below runs on mount and not after each change of the query.
  const open = useEffectEvent(() => load(query, true));
  useEffect(() => open(), []);

  // Merges the changes into the query, then stores and loads the result.
  const change = (changes: Partial<StatisticsQuery>, withTotals: boolean) => {
    const next = { ...query, ...changes };
    onQuery(next);
    // Gets `next` explicitly, because the `query` prop still holds the old value until the owner
    // has rendered again.
    load(next, withTotals);
  };
  // Depends on the keyword that was searched for, not on the text being typed.
  const glass = searchIcon(list.searchedFor);
  // Closes the calendar and the sort list first, so they don't stay open along with the search
  // layer. With an `action`, search moves from the main header button to the extra one.
  const openSearch = () => {
    header.current?.closePanels();
    return search.current?.open();
  };
  // Reordering rows leaves their sums as they were, so the totals aren't requested again.
  const changeSort = (sort: SortInfo) => change({ sort }, false);

  return (
    <View style={styles.page}>
      <PageHeader
        title={title}
        rightIcon={action?.icon ?? glass}
        rightLabel={action?.label ?? '搜索'}
        rightClick={action?.onPress ?? openSearch}
        rightIconExtro={action && glass}
        rightExtroLabel="搜索"
        rightExtroClick={openSearch}
      />
      <WatermarkView>
        <TimeRangeSortHeader
          ref={header}
          range={query.range}
          onRange={(range) => change({ range }, true)}
          sort={query.sort}
          onSort={changeSort}
          sortData={sortData}
        >
          {progress}
          <RefreshListView
            ListHeaderComponent={
              <>
                {top}
                {totals && <StatisticsTotalsHeader statistics={totals} stattisticsChangeSort={changeSort} />}
              </>
            }
            isShowProView
            contentContainerStyle={styles.rows}
            {...list}
            onHeaderRefresh={() => load(query, false)}
          />
        </TimeRangeSortHeader>
        <SearchLayer
          ref={search}
          keyword={query.keyword}
          placeholder={searchPlaceholder}
          onChangeKeyword={(keyword) => onQuery({ ...query, keyword })}
          onSearch={(keyword) => change({ keyword }, true)}
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  rows: { paddingBottom: scaleSize(24) },
});
