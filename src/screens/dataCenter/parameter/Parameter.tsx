/*
 * Lists the ledger's deals page by page for a chosen period, search and status. One `filter`
 * object holds these choices and serves both as the list's query and as the source of the
 * request's arguments. `PeriodPage` and `StatusFilter` hand partial changes to `apply`, which
 * merges them and restarts the list. The list's props then go to `RefreshListView`, which draws a
 * `LedgerCard` for each row, and a tap on a card opens the detail page.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { presetRange } from '@/component/useTimeRange';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { Touchable } from '@/component/zvComponent/Touchable';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { parameterStatusData } from '@/data/dataCenter/parameter/filters';
import { ParameterApi } from '@/data/dataCenter/parameter/ParameterApi';
import type { ParameterLedgerRow } from '@/data/dataCenter/parameter/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { PeriodPage } from '../PeriodPage';
import { timeTypeOf } from '../periods';
import { StatusFilter } from './StatusFilter';

/**
 * Given to `useState` as a function, so the preset range is worked out when the page mounts and
 * not again on each render.
 */
const firstFilter = () => ({
  range: presetRange(),
  keyword: '',
  /** An index in `parameterTypeData`. */
  searchType: 0,
  /** An index in `parameterStatusData`. */
  status: null as number | null,
});

/** The deals of a period, with each one's status. */
export default function Parameter() {
  usePageViewWhileMounted({ pageName: 'Parameter', pageUrl: './dataCenter/parameter/parameter' });
  const [filter, setFilter] = useState(firstFilter);
  const { range, keyword, searchType, status } = filter;
  const { list, restart } = usePagedList({
    reloadOn: ['orders', 'statements'],
    query: filter,
    keyword,
    // The filter keeps the status as an index, and the request sends the `status` of the entry at
    // that index. Index 0 is thus a real choice, while null turns into -1, finds no entry and
    // sends the fallback. A range whose index matches no period name goes out as 'range'.
    request: ({ page, size }) =>
      ParameterApi.getParameterList({
        page,
        size,
        search: keyword,
        timeType: timeTypeOf(range),
        startTime: range.startTime,
        endTime: range.endTime,
        queryType: searchType,
        queryStatus: parameterStatusData[status ?? -1]?.status ?? '',
      }),
    // Joins three fields, so that rows of one subscription that differ in type or number still get
    // different keys.
    keyOf: ({ subscribeId, type, subscribeNo }) => `${subscribeId} ${type} ${subscribeNo}`,
  });
  /** Changes the filter. Reloads the ledger even if nothing has changed. */
  const apply = (changes: Partial<typeof filter>) => {
    // Merges into the latest state, so two changes made before the next render both survive.
    // Choosing a status, for example, leaves the range and the keyword as they were.
    setFilter((former) => ({ ...former, ...changes }));
    restart();
  };
  // `isFiltered` compares with null because status 0 is a valid choice that a plain truth test
  // would take for none. The failure footer gets `TabBar` as true only when some rows are already
  // loaded.
  return (
    <PeriodPage
      title="新房台账"
      search={{ keyword, searchType }}
      searchPage="ParameterSearch"
      range={range}
      onChange={apply}
      isFiltered={status !== null}
      filter={(isOpen, close) => (
        <StatusFilter
          isOpen={isOpen}
          value={status}
          onConfirm={(chosen) => apply({ status: chosen })}
          onClosed={close}
        />
      )}
    >
      <RefreshListView
        {...list}
        isShowProView
        loaderSkeletonType="renderStateMentList"
        footerFailureComponent={<EmptyState Type="loadingFailed" TabBar={list.data.length > 0} />}
        renderItem={({ item }) => <LedgerCard row={item} />}
      />
    </PeriodPage>
  );
}

/**
 * One deal as a button. It passes on `type` as well as `subscribeId`, since the detail page sends
 * both in its request.
 */
const LedgerCard = ({ row }: { row: ParameterLedgerRow }) => (
  <Touchable
    accessibilityRole="button"
    onPress={() =>
      NavigationService.goPage({ subscribeId: row.subscribeId, type: row.type }, 'ParameterDetail')
    }
    style={styles.card}
  >
    <View style={styles.head}>
      <FittedText style={styles.time}>{row.subscribeTime}</FittedText>
      <Text style={styles.status}>{row.status}</Text>
    </View>
    <Image source={AppImages.parameterListBackImg} style={styles.strip} contentFit="fill" />
    <RecordRows
      rows={[
        { label: '报备编号', value: row.reportNo },
        { label: '认购编号', value: row.subscribeNo },
        { label: '楼盘名称', value: row.newHouseName, lines: 3 },
        { label: '门店名称', value: row.storeName, lines: 3 },
      ]}
    />
  </Touchable>
);

/**
 * In the head, `time` may shrink and `status` may not, so on a narrow screen the time gives way
 * and the status keeps its full width.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  head: {
    minHeight: scaleSize(80),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
  },
  time: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  status: { flexShrink: 0, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVII_COLOR },
  strip: { height: scaleSize(16) },
});
