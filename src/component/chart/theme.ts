import type { ChartOption, Units } from './types';

interface TipEntry {
  name: string;
  axisValueLabel?: string;
  seriesName?: string;
  value?: unknown;
  color?: unknown;
}

type Part = Record<string, unknown>;

const list = (part: unknown) => (Array.isArray(part) ? part : part ? [part] : []) as Part[];

/** Adds the look that all charts share, including functions, which `option` can't contain. */
export function withLook(option: ChartOption, units: Units = {}): ChartOption {
  return {
    textStyle: { fontFamily: '"PingFang SC", "Noto Sans CJK SC", sans-serif' },
    ...option,
    ...(option.legend && {
      legend: { top: 0, itemWidth: 12, itemHeight: 8, selectedMode: false, ...option.legend },
    }),
    ...(option.xAxis && { grid: { ...GRID, ...option.grid } }),
    ...(option.tooltip && {
      tooltip: {
        confine: true,
        trigger: 'axis',
        triggerOn: 'click',
        borderWidth: 0,
        backgroundColor: 'rgba(0, 0, 0, 0.75)',
        textStyle: { color: '#FFFFFF', fontSize: 12 },
        ...option.tooltip,
        formatter: (entries: unknown) => tipOf(list(entries) as unknown as TipEntry[], units),
      },
    }),
    ...(option.xAxis && { xAxis: list(option.xAxis).map((axis) => ({ type: 'category', ...axis })) }),
    ...(option.dataZoom && {
      dataZoom: list(option.dataZoom).map((zoom) => ({
        type: 'inside',
        zoomOnMouseWheel: false,
        // Lets a drag on the chart also scroll the page.
        preventDefaultMouseMove: false,
        ...zoom,
      })),
    }),
  } as ChartOption;
}

/** Margins around the chart and its axis labels, in pixels. */
const GRID = {
  top: 36,
  left: 4,
  right: 12,
  bottom: 8,
  outerBoundsMode: 'same',
  outerBoundsContain: 'axisLabel',
};

/** Names are external input, so the tooltip is built from elements, not from an HTML string. */
function tipOf(entries: TipEntry[], units: Units) {
  const tip = document.createElement('div');
  const line = (text: string, color?: unknown) => {
    const row = document.createElement('div');
    if (typeof color === 'string') {
      const dot = document.createElement('span');
      Object.assign(dot.style, {
        display: 'inline-block',
        width: '10px',
        height: '10px',
        marginRight: '5px',
        borderRadius: '10px',
        backgroundColor: color,
      });
      row.append(dot);
    }
    row.append(text);
    tip.append(row);
  };
  const first = entries[0];
  if (first?.axisValueLabel !== undefined) line(first.name);
  for (const { seriesName = '', name, axisValueLabel, value, color } of entries) {
    const title = axisValueLabel === undefined ? name : seriesName;
    line(`${title} : ${value || 0}${units[seriesName] ?? ''}`, color);
  }
  return tip;
}
