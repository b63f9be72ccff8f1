import type { ChartOption, Units } from '@/component/chart/types';
import type { SeriesInfo } from '@/data/dataBoard/types';
import { amountOf } from '@/utils/amounts';
import { scaleSize } from '@/utils/ScreenUtil';

const BLUE = '#6699FF';
const GREEN = '#73DEB3';
const GREY = '#7585A2';
const PALETTE = [BLUE, GREEN, GREY];

const SMALL = scaleSize(20);

interface Drawing {
  option: ChartOption;
  units?: Units;
}

interface SeriesChart {
  /** In design units, as for `scaleSize`. */
  height: number;
  /** The minimum width of a category, in design units. If not all fit, the chart scrolls sideways. */
  step?: number;
  draw: (info: SeriesInfo) => Drawing;
}

const valuesOf = ({ dataList }: SeriesInfo, index: number) => dataList?.[index] ?? [];

/** Keeps only values above 0, since even 0 would get a bar of the minimum height. */
const barValues = (info: SeriesInfo, index: number) =>
  valuesOf(info, index)
    .map(amountOf)
    .map((value) => (value > 0 ? value : null)) as number[];

const countAxis = {
  minInterval: 1,
  axisLabel: { fontSize: SMALL },
  splitLine: { lineStyle: { type: [5, 5], color: '#E5E5E5' } },
};

/** Five labels of up to this many characters fit side by side without rotation. */
const UPRIGHT = 8;

const frameOf = (
  info: SeriesInfo,
  rotate = info.coordinates?.some((name) => name.length > UPRIGHT) ? 30 : 0,
  interval: 0 | 'auto' = 0,
): ChartOption => ({
  color: PALETTE,
  legend: { data: info.keyWords, textStyle: { color: '#333333', fontSize: SMALL } },
  tooltip: {},
  xAxis: {
    data: info.coordinates ?? [],
    axisTick: { show: false },
    axisLine: { lineStyle: { color: '#999999', width: 0.5 } },
    axisLabel: { fontSize: SMALL, color: '#666666', interval, rotate, hideOverlap: true },
  },
  yAxis: countAxis,
});

/** Grouped bars by region. */
const regions = (info: SeriesInfo): Drawing => ({
  option: {
    ...frameOf(info, 30),
    tooltip: { axisPointer: { type: 'shadow' } },
    series: info.keyWords?.map((name, index) => ({
      type: 'bar',
      name,
      barGap: 0,
      barMinHeight: 5,
      barWidth: scaleSize(18),
      emphasis: { disabled: true },
      data: barValues(info, index),
    })),
  },
});

const FEW = 8;

/** A line chart. With few points, each has a dot. */
const lines =
  (areas: string[] = []) =>
  (info: SeriesInfo): Drawing => ({
    option: {
      ...(areas.length > 0 ? frameOf(info, 30) : frameOf(info, undefined, 'auto')),
      series: info.keyWords?.map((name, index) => ({
        type: 'line',
        name,
        showSymbol: (info.coordinates?.length ?? 0) < FEW,
        symbolSize: 6,
        lineStyle: { width: 2 },
        emphasis: { disabled: true },
        ...(areas.length > 0 && { areaStyle: { color: areas[index] ?? areas.at(-1) } }),
        data: valuesOf(info, index) as number[],
      })),
    },
  });

/** Stacked bars: the new amount on top of the existing one. */
function retained(info: SeriesInfo): Drawing {
  const names = info.keyWords ?? [];
  return {
    units: Object.fromEntries(names.map((name) => [name, '元'])),
    option: {
      ...frameOf(info),
      yAxis: { ...countAxis, axisLabel: { fontSize: SMALL, formatter: '¥{value}' } },
      series: groundFirst(names).map(({ name, index }) => ({
        type: 'bar',
        name,
        stack: 'all',
        barMinHeight: 5,
        barMaxWidth: scaleSize(64),
        itemStyle: { color: PALETTE[index] },
        data: barValues(info, index),
      })),
    },
  };
}

/** Swaps the first two series, so that the second is at the bottom of a stacked chart. */
const groundFirst = (names: string[]) => {
  const [first, second, ...others] = names.map((name, index) => ({ name, index }));
  return [second, first, ...others].filter((entry) => entry !== undefined);
};

const channelColors = [BLUE, GREEN, '#7766CC', '#FFBE3D'];

/** Labels a share between 20 % and 50 % below its point, any other above it. */
function sharePoint(share: number | null) {
  // Null means no deals on these days: the line has a gap.
  if (share === null) return null as never;
  const value = Math.round(share * 100);
  return { value, label: { position: value < 50 && value > 20 ? 'bottom' : 'top' } as const };
}

/** Deals as bars, and each channel's share as a line on a second scale. */
function channelDetail(info: SeriesInfo): Drawing {
  const entries = groundFirst(info.keyWords ?? []);
  return {
    units: Object.fromEntries(entries.flatMap(({ name, index }) => (index > 1 ? [[name, '%']] : []))),
    option: {
      ...frameOf(info),
      color: channelColors,
      grid: { top: 48 },
      yAxis: [countAxis, { show: false, min: 0, max: 100 }],
      series: entries.map(({ name, index }) => {
        const color = channelColors[index];
        return index < 2
          ? {
              type: 'bar',
              name,
              stack: 'all',
              barMinHeight: 5,
              barMaxWidth: scaleSize(38),
              itemStyle: { color },
              emphasis: { disabled: true },
              data: barValues(info, index),
            }
          : {
              type: 'line',
              name,
              yAxisIndex: 1,
              itemStyle: { color },
              lineStyle: { width: 2, color },
              emphasis: { disabled: true },
              label: {
                show: true,
                formatter: '{c}%',
                fontSize: SMALL,
                color: '#333333',
                textBorderColor: '#FFFFFF',
                textBorderWidth: 2,
              },
              data: valuesOf(info, index).map(sharePoint),
            };
      }),
    },
  };
}

/** The charts that show several series, by title. */
const seriesCharts = {
  项目留存增长情况: { height: 530, draw: retained },
  区域项目成交情况: { height: 534, step: 84, draw: regions },
  项目作业走势: { height: 530, draw: lines() },
  每日到访认购数据: {
    height: 560,
    step: 60,
    draw: lines(['rgba(102, 153, 255, 0.2)', 'rgba(115, 222, 179, 0.2)']),
  },
  渠道成交单量及占比: { height: 432, draw: channelDetail },
  内渠各区域成交情况: { height: 534, step: 84, draw: regions },
} satisfies Record<string, SeriesChart>;

export type SeriesTitle = keyof typeof seriesCharts;

export const seriesChartOf = (title: SeriesTitle): SeriesChart => seriesCharts[title];

/** The width of the y-axis with its labels, in design units. */
const SCALE = 74;

/** Keeps missing names as '', so indexes match the values. */
const withNames = (names?: (string | null)[] | null) => names?.map((name) => name ?? '') ?? [];

/** Draws a chart of this width. With a `step`, it scrolls sideways if its categories don't fit. */
export function drawSeries(title: SeriesTitle, info: SeriesInfo, width: number): Drawing {
  const { step, draw } = seriesChartOf(title);
  const drawing = draw({
    ...info,
    keyWords: withNames(info.keyWords),
    coordinates: withNames(info.coordinates),
  });
  const count = info.coordinates?.length ?? 0;
  const shown = step ? (width - scaleSize(SCALE)) / scaleSize(step) : count;
  if (count <= shown) return drawing;
  return {
    ...drawing,
    option: {
      ...drawing.option,
      dataZoom: { start: 0, end: (100 * shown) / count, zoomLock: true, minValueSpan: 3, filterMode: 'none' },
    },
  };
}
