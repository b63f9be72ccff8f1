/*
 * Draws the money side of a ledger deal as a card: a heading line, a strip, then one line per
 * amount. A single flag, `showsTotals`, decides the heading, what stands beside it and which
 * entries of `amounts` remain. The card keeps no state and checks no permission; the caller works
 * out the flag.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import type { ParameterDetailRecord } from '@/data/dataCenter/parameter/types';
import { Image } from '@/platform/Image';
import { yuan } from '@/utils/format';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * In display order. Entries marked `isTotal` drop out when the totals are hidden, which leaves
 * 成交佣金 and 成交奖. `as const` keeps each `field` a literal, so that `record[field]` type-checks. As
 * the unmarked entries have no `isTotal` at all, the filter tests with `in` instead of reading the
 * property.
 */
const amounts = [
  { label: '开发商/渠道已结佣金', field: 'commissionTotal', isTotal: true },
  { label: '成交GMV', field: 'gmvTotal', isTotal: true },
  { label: '成交佣金', field: 'dealCommissionTotal' },
  { label: '公司收入', field: 'companyTotal', isTotal: true },
  { label: '成交奖', field: 'dealPrize' },
] as const;

interface MoneyCardProps {
  record: ParameterDetailRecord;
  /**
   * True puts `checkTotal` beside the heading 总计可结 and lists all amounts; false shows a picture
   * beside 台账收款 and leaves out the marked ones.
   */
  showsTotals: boolean;
}

/** The amounts of a deal. */
export const MoneyCard = ({ record, showsTotals }: MoneyCardProps) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <View style={styles.title}>
        <Image source={AppImages.storeAccountzflx} style={styles.icon} />
        <Text style={styles.titleText}>{showsTotals ? '总计可结' : '台账收款'}</Text>
      </View>
      {showsTotals ? (
        <Text style={styles.total} numberOfLines={1} adjustsFontSizeToFit>
          {yuan(record.checkTotal)}
        </Text>
      ) : (
        <Image source={AppImages.parameterCollectionImg} style={styles.coins} />
      )}
    </View>
    <Image source={AppImages.parameterOrangeBackImg} style={styles.strip} contentFit="fill" />
    {amounts
      .filter((amount) => showsTotals || !('isTotal' in amount))
      .map(({ label, field }) => (
        <View key={field} style={styles.line}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.amount}>{yuan(record[field])}</Text>
        </View>
      ))}
  </View>
);

/**
 * `line` has a minimum height, not a fixed one, so it can grow with enlarged text. `total` may
 * shrink, which together with `adjustsFontSizeToFit` makes a long sum smaller instead of pushing
 * the title aside.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(16),
    marginHorizontal: scaleSize(24),
    paddingBottom: scaleSize(16),
    borderWidth: pixelRatio(1),
    borderColor: '#FF3B30',
    borderRadius: scaleSize(16),
    backgroundColor: '#FFF9F9',
    overflow: 'hidden',
  },
  line: {
    minHeight: scaleSize(72),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  titleText: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  icon: { width: scaleSize(40), height: scaleSize(40) },
  coins: { width: scaleSize(96), height: scaleSize(48) },
  total: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
  strip: { height: scaleSize(16) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
