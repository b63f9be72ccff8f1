import type { EChartsOption } from 'echarts';

/** Plain data: it is passed to a web view, which can't receive functions. */
export type ChartOption = EChartsOption;

/** Units shown after a series' values, by series name. */
export type Units = Readonly<Record<string, string>>;
