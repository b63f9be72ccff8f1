/*
 * Draws the chart handed over in the route parameters on a landscape page, without loading
 * anything itself. Conversion comes first, then the series, or the empty picture if there are no
 * coordinates.
 */
import { StyleSheet, View } from 'react-native';
import { LandscapePage } from '@/component/landscape/LandscapePage';
import { useParams } from '@/core/hooks';
import { scaleSize } from '@/utils/ScreenUtil';
import { EmptyChart } from './EmptyChart';
import { Conversion, SeriesView } from './SeriesView';

/** A single chart in full screen. */
export default function DataBoardOrientation() {
  const { title, chartInfo } = useParams('DataBoardOrientation');
  return (
    <LandscapePage title={title}>
      <View style={styles.content}>
        <Conversion info={chartInfo} />
        {chartInfo.coordinates?.length ? (
          <SeriesView title={title} info={chartInfo} style={styles.chart} />
        ) : (
          <EmptyChart />
        )}
      </View>
    </LandscapePage>
  );
}

/**
 * chart fills the height left over, unlike on the board, where SeriesView gets a fixed height.
 */
const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', paddingVertical: scaleSize(16) },
  chart: { flex: 1 },
});
