import type { EChartsOption } from 'echarts';

/** Must not contain functions, since phones pass it to a web view. */
export type ChartOption = EChartsOption;

/** Units shown after a series' values, by series name. */
export type Units = Readonly<Record<string, string>>;
