import type { DOMProps } from 'expo/dom';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { lazyPart } from '@/component/zvComponent/lazyPart';
import { useWebViewKey } from '../useWebViewKey';
import { chartText } from './chartText';
import type { ChartOption, Units } from './types';

/** The library comes with the first chart. */
const EChart = lazyPart(() => import('./EChart'));

interface ChartProps {
  /** Names the chart for screen readers, which then hear its values. */
  title: string;
  /**
   * An option of echarts without functions. A `tooltip`, even an empty one, gives a tap the tip that all charts share;
   * a `dataZoom` lets the chart be dragged sideways.
   */
  option: ChartOption;
  units?: Units;
  /** Runs while the chart is being dragged. */
  onZoom?: () => void;
  /** With a height. */
  style: StyleProp<ViewStyle>;
}

const WEB_VIEW: DOMProps = {
  scrollEnabled: false,
  // A finger on the chart scrolls the page.
  nestedScrollEnabled: false,
  // Near the window's edges the chart keeps its height.
  contentInsetAdjustmentBehavior: 'never',
};

/** A chart of bars, lines or a pie, as wide as the view that holds it. */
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
