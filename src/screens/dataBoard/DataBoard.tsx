/*
 * Shows the charts of the data board in a list that grows as the user scrolls, for the period
 * chosen in TimeRangeFrame. The range flows from useTimeRange into useCharts, whose answers and
 * load states go to the chart blocks. A new range scrolls to the top and shortens the list again.
 * useDrag leads back from the charts to the list, whose scrolling it switches off during a drag.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { TimeRangeFrame } from '@/component/TimeRangeFrame';
import { useTimeRange } from '@/component/useTimeRange';
import { PullToRefresh } from '@/component/zvComponent/lists/PullToRefresh';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { DATA_BOARD_SETTING_ARRAY, type DataBoardSetting } from '@/data/dataBoard/charts';
import { windowInsets } from '@/platform/windowInsets';
import { Device } from '@/utils/Device';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { ChartBlock } from './ChartBlock';
import { useCharts } from './useCharts';

/** How many charts are rendered at first, and added by each scroll to the end. */
const AT_ONCE = 2;

/** The business figures of a period. */
export default function DataBoard() {
  // Limits what is rendered, not what is requested through useCharts, which gets only the range.
  // With seven charts it would go 2, 4, 6 and then 7, where Math.min stops it.
  const [shown, setShown] = useState(AT_ONCE);
  const list = useRef<ComponentRef<typeof FlatList<DataBoardSetting>>>(null);
  const drag = useDrag();
  const time = useTimeRange({
    onChange() {
      list.current?.scrollToOffset({ offset: 0, animated: false });
      setShown(AT_ONCE);
    },
  });
  const { answers, loads, retry } = useCharts(time.range);
  usePageViewWhileMounted({ pageName: 'DataBoard', pageUrl: './dataBoard/dataBoard' });
  return (
    <View style={styles.page}>
      <PageHeader title="数据看板" />
      <TimeRangeFrame time={time}>
        <WatermarkView>
          <FlatList
            ref={list}
            data={DATA_BOARD_SETTING_ARRAY.slice(0, shown)}
            keyExtractor={({ paraKey }) => paraKey}
            renderItem={({ item }) => (
              <ChartBlock
                chart={item}
                answers={answers}
                load={loads[item.paraKey]}
                onRetry={retry}
                onZoom={drag.onZoom}
              />
            )}
            scrollEnabled={!drag.isDragging}
            showsVerticalScrollIndicator={false}
            refreshControl={<PullToRefresh onRefresh={() => setShown(AT_ONCE)} />}
            onEndReachedThreshold={0.1}
            onEndReached={() => setShown(Math.min(shown + AT_ONCE, DATA_BOARD_SETTING_ARRAY.length))}
            contentContainerStyle={styles.charts}
          />
        </WatermarkView>
      </TimeRangeFrame>
    </View>
  );
}

const STILL_MS = 500;

/** On Android, stops the page from scrolling while a chart is dragged sideways. */
function useDrag() {
  const [isDragging, setDragging] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, the timer could still fire after the page is gone.
  useEffect(() => () => clearTimeout(timer.current), []);
  // Each zoom event restarts the wait: events at 0, 200 and 400 ms keep the list locked until 900
  // ms. No event reports the end of a drag here, so a pause of STILL_MS counts as the end.
  const hold = () => {
    setDragging(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setDragging(false), STILL_MS);
  };
  // On other platforms no handler is passed, so isDragging stays false and the list stays
  // scrollable.
  return { isDragging, onZoom: Device.isAndroid ? hold : undefined };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  charts: { paddingBottom: Math.max(windowInsets.bottom, scaleSize(20)) },
});
