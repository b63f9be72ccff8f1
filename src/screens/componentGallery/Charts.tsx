/*
 * Shows the chart component as bars, lines and a ring, with fixed or computed sample data. Each
 * example describes its axes, tooltip and series in `option`, and the keys of `units` are the
 * names of series shown as percentages.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Chart } from '@/component/chart/Chart';
import { scaleSize } from '@/utils/ScreenUtil';
import { Example } from './Example';

/**
 * Matched by position with the eight values of each bar series, so a region added here needs a
 * value in both. The first name is far longer than the rest and shows how the axis copes with it.
 */
const regions = [
  '苏州工业园区独墅湖科教创新区',
  '吴中区',
  '姑苏区',
  '相城区',
  '吴江区',
  '虎丘区',
  '昆山市',
  '太仓市',
];
const colors = ['#6699FF', '#73DEB3', '#7766CC', '#FFBE3D'];

/**
 * The bar chart's zoom window runs from 0 to 50 percent, so it opens on the first half of the
 * regions. The line values come from a formula and are the same on every run: for `day` 3 the
 * first series gives 51 % 60 + 5 = 56 and the second 91 % 60 + 5 = 36, always within 5 to 64.
 * `day` counts from 0, so the labels add 1 and run from 12-01 to 12-31.
 */
export default function Charts() {
  return (
    <ScrollView>
      <Example title="柱">
        <Chart
          title="区域项目成交情况"
          style={styles.chart}
          option={{
            color: colors,
            legend: {},
            tooltip: { axisPointer: { type: 'shadow' } },
            xAxis: { data: regions },
            yAxis: {},
            dataZoom: { start: 0, end: 50, zoomLock: true },
            series: [
              { type: 'bar', name: '报备', data: [49, 32, 0, 12, 27, 18, 40, 9] },
              { type: 'bar', name: '成交', data: [12, 8, 3, 2, 7, 5, 11, 1] },
            ],
          }}
        />
      </Example>
      <Example title="线">
        <Chart
          title="项目作业走势"
          style={styles.chart}
          units={{ 转化占比: '%' }}
          option={{
            color: colors,
            legend: {},
            tooltip: {},
            xAxis: { data: Array.from({ length: 31 }, (_, day) => `12-${String(day + 1).padStart(2, '0')}`) },
            yAxis: {},
            series: ['带看', '转化占比'].map((name, index) => ({
              type: 'line',
              name,
              data: Array.from({ length: 31 }, (_, day) => ((day * 17 + index * 40) % 60) + 5),
            })),
          }}
        />
      </Example>
      <Example title="环">
        <Chart
          title="渠道成交占比"
          style={styles.chart}
          units={{ 渠道: '%' }}
          option={{
            color: colors,
            legend: {},
            tooltip: { trigger: 'item' },
            series: {
              type: 'pie',
              name: '渠道',
              radius: ['45%', '65%'],
              data: [
                { name: '内渠', value: 64 },
                { name: '外渠', value: 36 },
              ],
            },
          }}
        />
      </Example>
    </ScrollView>
  );
}

/**
 * Content of a `ScrollView` has no given height to fill, so the charts need one of their own.
 */
const styles = StyleSheet.create({ chart: { height: scaleSize(500), margin: scaleSize(24) } });
