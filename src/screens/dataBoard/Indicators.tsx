/*
 * Shows the key figures of a period: a ring for the completion of the target, the amounts beside
 * it and a row of counts below. Indicators splits one info object among small components; Amount
 * formats money and then draws it with the same Figure as the counts. A missing completion or
 * count becomes 0 here, while amounts are left to amountOf and valueFormat. The parts line up
 * because their heights build on one HEIGHT.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Chart } from '@/component/chart/Chart';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import type { IndicatorsInfo } from '@/data/dataBoard/types';
import { Image } from '@/platform/Image';
import { amountOf } from '@/utils/amounts';
import { valueFormat } from '@/utils/format';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

const { TEXT_RED_VIII_COLOR: RED, TEXT_VVII_COLOR: GREEN } = TEXT_COLOR;

/** How much of the sales target was reached, with the period's amounts and order counts. */
export const Indicators = ({ info }: { info: IndicatorsInfo }) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <Target completion={info.completion ?? 0} />
      <View style={styles.amounts}>
        <Image source={AppImages.dataBoardGMV} contentFit="cover" style={styles.ground} />
        <Amount caption="总GMV" amount={info.totalGMV} color={RED} style={styles.line} />
        <View style={styles.row}>
          <Amount caption="应收总额" amount={info.payment} color={RED} style={styles.divided} />
          <Amount caption="留存" amount={info.companyIncome} color={GREEN} />
        </View>
      </View>
    </View>
    <View style={[styles.row, styles.counts]}>
      <Figure caption="报备" value={info.reportNumber ?? 0} style={styles.divided} />
      <Figure caption="带看" value={info.takeLookNumber ?? 0} style={styles.divided} />
      <Figure caption="认购" value={info.subscribeNumber ?? 0} />
    </View>
  </View>
);

function Target({ completion }: { completion: number }) {
  // completion is a fraction, so 0.456 becomes 46 and leaves a gap of 54. Beyond the target, 1.2
  // becomes 120 and the gap is held at 0, as a pie slice cannot be negative; the ring is then
  // closed while the text still says 120%.
  const percent = Math.round(completion * 100);
  // The text is laid over the hole of the ring. It is hidden from screen readers, as the chart's
  // title carries the same percentage.
  return (
    <View style={styles.target}>
      <Chart
        title={`完成率${percent}%`}
        style={StyleSheet.absoluteFill}
        option={{
          color: ['#6699FF', '#EBEEF5'],
          series: {
            type: 'pie',
            radius: [scaleSize(79), scaleSize(88)],
            label: { show: false },
            emphasis: { disabled: true },
            silent: true,
            data: [
              { name: '达成', value: percent, itemStyle: { borderRadius: scaleSize(10) } },
              { name: '缺口', value: Math.max(0, 100 - percent) },
            ],
          },
        }}
      />
      <View style={styles.completion} aria-hidden>
        <Text style={styles.value}>
          {percent}
          <Text style={styles.unit}>%</Text>
        </Text>
        <Text style={styles.caption}>完成率</Text>
      </View>
    </View>
  );
}

interface FigureProps {
  caption: string;
  value: number | string | null;
  unit?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The formatted result is spread last, so it supplies the value and wins over props of the same
 * name.
 */
const Amount = ({
  amount,
  ...figure
}: Omit<FigureProps, 'value'> & { amount: IndicatorsInfo['payment'] }) => (
  <Figure {...figure} {...valueFormat(amountOf(amount))} />
);

/**
 * The unit is nested in the value's Text, so both stay on one line in different sizes. An empty or
 * missing unit adds nothing.
 */
const Figure = ({ caption, value, unit, color, style }: FigureProps) => (
  <View style={[styles.figure, style]}>
    <FittedText style={[styles.value, { color }]}>
      {value}
      {!!unit && <Text style={styles.unit}>{unit}</Text>}
    </FittedText>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

/**
 * The least height of a figure. target is twice as high, to match the two rows of amounts beside
 * it, and ground covers only the first of them.
 */
const HEIGHT = scaleSize(158);
/**
 * Sets only the colour; each style that spreads it chooses the side by its border width.
 */
const hairline = { borderColor: LINE_COLOR.LINE_EEEEEE };

/**
 * line resets flex to 0 because its parent is a column, where the flex of 1 from figure would act
 * on the height instead of the width.
 */
const styles = StyleSheet.create({
  block: { borderTopWidth: pixelRatio(1), ...hairline },
  row: { flexDirection: 'row' },
  target: { flex: 1, height: 2 * HEIGHT, borderRightWidth: pixelRatio(1), ...hairline },
  completion: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  amounts: { flex: 2 },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: HEIGHT },
  line: { flex: 0, borderBottomWidth: pixelRatio(1), ...hairline },
  divided: { borderRightWidth: pixelRatio(1), ...hairline },
  counts: { borderTopWidth: pixelRatio(1), ...hairline },
  figure: {
    flex: 1,
    minHeight: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(8),
  },
  value: {
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    lineHeight: scaleSize(56),
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(30), fontWeight: FONT_WEIGHT },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
