/*
 * Two pie charts of deal shares, which differ in the numbers they expect. `ChannelShares` takes
 * fractions and turns them into whole percentages itself, while `PlatformShares` shows its values
 * unchanged with a percent sign, so they must already be percentages. The first uses the chart's
 * own legend, the second builds one from views below the chart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Chart } from '@/component/chart/Chart';
import type { ChannelInfo, PlatformShare } from '@/data/dataBoard/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Each channel's share of the deals. */
export function ChannelShares({ info: { localCompany = 0, otherCompany = 0 } }: { info: ChannelInfo }) {
  // Shares of 0.125 and 0.875 give 13 here. Rounding the second alone would give 88, but the
  // rounded total of 100 minus 13 gives 87. A missing share counts as 0.
  const inner = Math.round(Number(localCompany) * 100);
  // Rounded separately, the two shares could add up to 101 %.
  const outer = Math.round((Number(localCompany) + Number(otherCompany)) * 100) - inner;
  // Slice labels are off, so the percentages are part of the slice names, which the legend
  // displays.
  return (
    <Chart
      title="渠道成交占比"
      style={{ height: scaleSize(450) }}
      option={{
        color: ['#6699FF', '#73DEB3'],
        legend: { textStyle: { color: TEXT_COLOR.TEXT_VVI_COLOR, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE } },
        title: {
          text: '渠道成交',
          left: 'center',
          top: 'center',
          textStyle: {
            fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
            fontWeight: 'normal',
            color: TEXT_COLOR.TEXT_VVIII_COLOR,
          },
        },
        series: {
          type: 'pie',
          radius: [scaleSize(80), scaleSize(120)],
          center: ['50%', '50%'],
          label: { show: false },
          itemStyle: { borderColor: '#FFFFFF', borderWidth: 3 },
          emphasis: { disabled: true },
          data: [
            { name: `内渠：${inner}%`, value: inner },
            { name: `外渠：${outer}%`, value: outer },
          ],
        },
      }}
    />
  );
}

/**
 * Split at any whitespace, so the line breaks separate colours just as the spaces do. Chart and
 * legend both choose colours by position: they must receive the same entries in the same order, or
 * a dot would no longer match its slice.
 */
const palette =
  `#5B8FF9 #5AD8A6 #7585A2 #F7C739 #EB7E65 #83D0EF #A285D2 #C7F1E0 #FFA8CC #C7D9FD #5470C6 #91CC75 #EE6666
#73C0DE #3BA272 #FC8452 #9A60B4 #EA7CCC #6699FF #73DEB3 #7585A2 #DDAABB #AA44DD #CC6633 #9966CC #AACC99 #117788
#DD7722 #77DD66 #DDBB00`.split(/\s+/);

/** Each platform's share of the deals, with a legend. */
export const PlatformShares = ({ info }: { info: PlatformShare[] }) => (
  <>
    <Chart
      title="成交订单平台占比"
      units={{ 成交订单平台占比: '%' }}
      style={{ height: scaleSize(500) }}
      option={{
        color: palette,
        tooltip: { trigger: 'item' },
        series: {
          type: 'pie',
          name: '成交订单平台占比',
          radius: ['38%', '58%'],
          center: ['50%', '50%'],
          label: { alignTo: 'edge', edgeDistance: 12, formatter: '{b}\n{c}%', lineHeight: 16 },
          labelLine: { length: 8 },
          data: info,
        },
      }}
    />
    <View style={styles.legend} aria-hidden>
      {info.map(({ name }, index) => (
        <View key={name} style={styles.item}>
          <View style={[styles.dot, { backgroundColor: palette[index] ?? 'red' }]} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  </>
);

/**
 * The legend wraps onto further lines, centred, when the names don't fit side by side.
 */
const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: scaleSize(32),
    rowGap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  dot: { width: scaleSize(16), height: scaleSize(16), borderRadius: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
});
