import type { DOMProps } from 'expo/dom';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { lazyPart } from '@/component/zvComponent/lazyPart';
import { useWebViewKey } from '../useWebViewKey';
import { chartText } from './chartText';
import type { ChartOption, Units } from './types';

/** Loads the chart library only when the first chart is shown. */
const EChart = lazyPart(() => import('./EChart'));

interface ChartProps {
  /** Read by screen readers, before the chart's values. */
  title: string;
  /**
   * An echarts option without functions. With a `tooltip`, even an empty one, a tap shows the values; with
   * `dataZoom` the chart can be dragged sideways.
   */
  option: ChartOption;
  units?: Units;
  /** Runs while the chart is being dragged. */
  onZoom?: () => void;
  /** Must give the chart a height. */
  style: StyleProp<ViewStyle>;
}

const WEB_VIEW: DOMProps = {
  scrollEnabled: false,
  // Lets a finger on the chart scroll the page.
  nestedScrollEnabled: false,
  // Keeps iOS from shrinking a chart near the window's edges.
  contentInsetAdjustmentBehavior: 'never',
};

/** A chart of bars, lines or a pie, as wide as its parent. */
export function Chart({ title, option, units, onZoom, style }: ChartProps) {
  const [viewKey, onRenderProcessGone] = useWebViewKey();
  return (
    <View style={style} accessible role="img" aria-label={chartText(title, option, units)}>
      <View style={StyleSheet.absoluteFill} aria-hidden>
        <EChart
          key={viewKey}
          dom={{ ...WEB_VIEW, onRenderProcessGone }}
          option={option}
          units={units}
          onZoom={() => onZoom?.()}
        />
      </View>
    </View>
  );
}
