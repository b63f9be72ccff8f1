import type { ChartOption, Units } from './types';

interface Series {
  name?: string;
  data?: unknown[];
}

const shownValue = (point: unknown) => {
  const value = typeof point === 'object' && point !== null && 'value' in point ? point.value : point;
  return value || 0;
};

const nameOf = (point: unknown) =>
  typeof point === 'object' && point !== null && 'name' in point ? String(point.name) : undefined;

/** Describes a chart for screen readers: each series with its values. */
export function chartText(title: string, option: ChartOption, units: Units = {}) {
  const axis = [option.xAxis].flat()[0] as { data?: unknown[] } | undefined;
  const series = [option.series ?? []].flat() as Series[];
  const texts = series.map(({ name = '', data = [] }) => {
    const points = data.map(
      (point, index) =>
        `${nameOf(point) ?? axis?.data?.[index] ?? ''} ${shownValue(point)}${units[name] ?? ''}`,
    );
    return [name, points.join('，')].filter(Boolean).join('：');
  });
  return [title, ...texts].join('。');
}
