/*
 * Shows a channel's totals for a chosen period as a grid of cells that lead to the store list. The
 * period lives in `range`: it forms the id and the request of `useRecord`, and it goes along as
 * `timeInfo` on each navigation. A cell also passes a sort order, so the list opens with the
 * stores that rank highest in that respect; the button below passes only the period. If the
 * request fails, a retry line appears under the cells.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { presetRange } from '@/component/useTimeRange';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { useRecord } from '@/core/useRecord';
import { apiOfChannel } from '@/data/innerCanalManager/statistics/ChannelApi';
import { windowInsets } from '@/platform/windowInsets';
import { useSlice } from '@/store/appStore';
import type { TimeRange } from '@/utils/dayRange';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import {
  BACKGROUND_COLOR,
  FONT_WEIGHT,
  LINE_COLOR,
  TEXT_COLOR,
  TEXT_FONTSIZE,
  THEME_COLOR,
} from '@/utils/ThemeTokens';
import { timeInfoOf } from './queries';
import { totalText } from './StatisticsTotalsHeader';
import { highestFirst } from './sorts';
import { TimeRangeSortHeader } from './TimeRangeSortHeader';

/** `sort: '带看'`: a tap on the total lists the stores with the most viewings (带看) first. */
const totals = [
  { title: '门店总数 (个)', key: 'storeTotalCount', sort: '报备' },
  { title: '报备总数 (个)', key: 'reportTotalCount', sort: '报备' },
  { title: '认购总数(个)', key: 'subscribeTotalCount', sort: '认购' },
  { title: '成销总数 (个)', key: 'sellTotalCount', sort: '成销' },
  { title: '带看总数(个)', key: 'takeLookTotalCount', sort: '带看' },
  { title: '草网签总数 (个)', key: 'signTotalCount', sort: '草网签' },
] as const;

/** A channel's store and order counts in a period. */
export default function InnerCanalData() {
  // Picks the page title, the name reported for the page view and the API that is asked for the
  // totals.
  const { isInnerCanal } = useSlice('innerCanalData');
  usePageViewWhileMounted({
    pageName: isInnerCanal ? 'InnerCanalData' : 'OuterCanalData',
    pageUrl: './innerCanalManager/innerCanalData',
  });
  // `presetRange` is passed uncalled, so React runs it for the first render only.
  const [range, setRange] = useState(presetRange);
  const { startTime, endTime } = range;
  // The id is built from both ends of the period, so a change of either one makes it a different
  // record.
  const result = useRecord({
    id: `${startTime} ${endTime}`,
    request: () => apiOfChannel(isInnerCanal).getTotals({ startTime, endTime }),
  });
  // Choosing the period already shown leaves the record's id as it was, so nothing would be
  // fetched anew. The explicit reload makes that choice act as a refresh. A different period
  // changes the id instead and needs no reload here.
  const choose = (next: TimeRange) => {
    setRange(next);
    // `startTime` and `endTime` still hold the previous period here, because `setRange` takes
    // effect with the next render. The comparison is therefore between the old and the new choice,
    // even though it follows the call.
    if (next.startTime === startTime && next.endTime === endTime) result.reload();
  };
  const timeInfo = timeInfoOf(range);
  // The number of stores has no order count of its own to sort by, so its cell uses 报备 like the
  // cell for reports. Both cells therefore open the same list.
  return (
    <View style={styles.page}>
      <PageHeader title={isInnerCanal ? '内渠数据' : '外渠数据'} />
      <WatermarkView>
        <TimeRangeSortHeader range={range} onRange={choose}>
          <ScrollView contentContainerStyle={styles.totals}>
            {totals.map(({ title, key, sort }) => (
              <Touchable
                key={key}
                accessibilityRole="button"
                style={styles.cell}
                onPress={() =>
                  NavigationService.goPage(
                    { timeInfo, sortInfo: highestFirst(sort) },
                    'InnerCanalStoreDetailList',
                  )
                }
              >
                <Text style={styles.number}>{totalText(result, key)}</Text>
                <Text style={styles.title}>{title}</Text>
              </Touchable>
            ))}
            {result.hasFailed && (
              <View style={styles.failure}>
                <RetryLine onRetry={result.reload} />
              </View>
            )}
          </ScrollView>
          <Touchable
            accessibilityRole="button"
            style={styles.button}
            onPress={() => NavigationService.goPage({ timeInfo }, 'InnerCanalStoreDetailList')}
          >
            <Text style={styles.buttonText}>{'点击查看详细数据>>'}</Text>
          </Touchable>
        </TimeRangeSortHeader>
      </WatermarkView>
    </View>
  );
}

/**
 * At half the width each, the six cells wrap into three rows. They draw only their right and
 * bottom borders, so neighbours don't double a line. `failure` takes the full width to get a row
 * of its own, and the button's margin adds the bottom inset to stay clear of the system's
 * navigation area.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  totals: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: scaleSize(16) },
  cell: {
    width: '50%',
    height: scaleSize(240),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderRightWidth: pixelRatio(1),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  number: {
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
    textDecorationLine: 'underline',
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  failure: { width: '100%' },
  button: {
    height: scaleSize(96),
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(48) + windowInsets.bottom,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(1),
    borderColor: THEME_COLOR,
    borderRadius: scaleSize(48),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: THEME_COLOR },
});
