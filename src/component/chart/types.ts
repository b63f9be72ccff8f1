import type { EChartsOption } from 'echarts';

/** Plain data: it crosses over into a web page, where functions can't follow. */
export type ChartOption = EChartsOption;

/** What stands behind the values of a series, by the series' name. */
export type Units = Readonly<Record<string, string>>;
