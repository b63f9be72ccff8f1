/*
 * Connects series data to the shared `Chart`: `drawSeries` turns title, data and window width into
 * the option and units that are spread into it. `Conversion` is separate and renders nothing if
 * the ratio is missing or 0.
 */
import { type StyleProp, StyleSheet, Text, useWindowDimensions, type ViewStyle } from 'react-native';
import { Chart } from '@/component/chart/Chart';
import type { SeriesInfo } from '@/data/dataBoard/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { drawSeries, type SeriesTitle } from './seriesCharts';

interface SeriesViewProps {
  /**
   * Also selects the drawing function, so it must be a key of `seriesCharts`.
   */
  title: SeriesTitle;
  info: SeriesInfo;
  onZoom?: () => void;
  style: StyleProp<ViewStyle>;
}

/** A chart of several series. */
export function SeriesView({ title, info, onZoom, style }: SeriesViewProps) {
  // Decides how many categories fit before the chart scrolls; a changed window width redraws it.
  const { width } = useWindowDimensions();
  return (
    <Chart title={title} {...drawSeries(title, info, width)} onZoom={onZoom} style={[styles.chart, style]} />
  );
}

/** Viewings per subscription. */
export const Conversion = ({ info: { conversion } }: { info: SeriesInfo }) =>
  !!conversion && <Text style={styles.conversion}>{`转化比${conversion}:1`}</Text>;

const styles = StyleSheet.create({
  chart: { marginHorizontal: scaleSize(24) },
  conversion: {
    alignSelf: 'flex-end',
    marginRight: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: '#6699FF',
  },
});
