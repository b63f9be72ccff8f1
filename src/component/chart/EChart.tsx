'use dom';
import 'echarts/lib/chart/bar';
import 'echarts/lib/chart/line';
import 'echarts/lib/chart/pie';
import 'echarts/lib/component/dataZoomInside';
import 'echarts/lib/component/grid';
import 'echarts/lib/component/legendPlain';
import 'echarts/lib/component/legendScroll';
import 'echarts/lib/component/title';
import 'echarts/lib/component/tooltip';
import { type ECharts, init, use } from 'echarts/core';
import { install as svg } from 'echarts/lib/renderer/installSVGRenderer.js';
import type { DOMProps } from 'expo/dom';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { withLook } from './theme';
import type { ChartOption, Units } from './types';

use(svg);

/** The chart reports a movement up to 100 ms late. */
const TAP_MS = 200;

interface EChartProps {
  dom?: DOMProps;
  option: ChartOption;
  units?: Units;
  onZoom: () => void;
}

/** The chart itself, as web content: part of the page in browsers, in a web view on phones. */
export default function EChart({ option, units, onZoom }: EChartProps) {
  const container = useRef<HTMLDivElement>(null);
  const [chart, setChart] = useState<ECharts>();
  const zoom = useEffectEvent(() => onZoom());

  useEffect(() => {
    const element = container.current;
    if (!element) return;
    let opened: ECharts | undefined;
    const observer = new ResizeObserver(() => {
      // The chart has no size while another page covers it.
      if (element.clientWidth === 0 || element.clientHeight === 0) return;
      if (opened) return opened.resize();
      opened = init(element, null, { renderer: 'svg' });
      let tappedAt = Number.NEGATIVE_INFINITY;
      opened.getZr().on('click', () => {
        tappedAt = performance.now();
      });
      opened.on('datazoom', () => {
        // Hides the values of the tapped point, which has moved away from them. If a finger slips during a
        // tap, the chart reports that only after showing the values.
        if (performance.now() - tappedAt > TAP_MS)
          opened?.dispatchAction({ type: 'updateAxisPointer', currTrigger: 'leave' });
        zoom();
      });
      setChart(opened);
    });
    observer.observe(element);
    return () => {
      observer.disconnect();
      opened?.dispose();
    };
  }, []);

  const content = JSON.stringify([option, units]);
  const draw = useEffectEvent((opened: ECharts) => {
    if (!opened.isDisposed()) opened.setOption(withLook(option, units), { notMerge: true });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: re-renders only when the content changes
  useEffect(() => {
    if (chart) draw(chart);
  }, [chart, content]);

  return (
    <div
      ref={container}
      // `pan-y` lets a finger on the chart scroll the page vertically.
      style={{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, touchAction: 'pan-y' }}
    />
  );
}
