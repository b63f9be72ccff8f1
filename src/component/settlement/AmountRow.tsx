/*
 * Draws labelled amounts in columns of equal width, and stacks two such rows for one sale: the
 * remaining amounts above, the currently settled ones below in red. `SettledAmounts` picks the
 * fields and their labels, while `AmountRow` does the layout and formats through `yuan`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import type { Amount } from '@/utils/amounts';
import { yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface AmountRowProps {
  /**
   * Shown from left to right. The label is also the React key, so it must be unique within a row.
   * A missing amount still gets its cell, which keeps the columns in place.
   */
  amounts: [label: string, amount?: Amount][];
  /**
   * Colours the amounts only, not their labels.
   */
  red?: boolean;
}

/** Amounts below their labels, side by side. */
export const AmountRow = ({ amounts, red }: AmountRowProps) => (
  <View style={styles.row}>
    {amounts.map(([label, amount]) => (
      <View key={label} style={styles.cell}>
        <Text style={styles.label} numberOfLines={1}>
          {label}
        </Text>
        <FittedText style={[styles.amount, red && styles.red]}>{yuan(amount)}</FittedText>
      </View>
    ))}
  </View>
);

/**
 * The `balance` fields fill the upper row and the `current` ones the lower, both in the order
 * commission, company commission, deal prize. Keep the two orders equal, so that each column holds
 * the same kind of amount.
 */
export interface SettledSale {
  balanceCommission?: Amount;
  balanceCompanyCommission?: Amount;
  balanceDealPrize?: Amount;
  currentCommission?: Amount;
  currentCompanyCommission?: Amount;
  currentDealPrize?: Amount;
}

/** A sale's unsettled amounts, and below them what the statement settles. */
export const SettledAmounts = ({ of: line }: { of: SettledSale }) => (
  <View style={styles.rows}>
    <AmountRow
      amounts={[
        ['剩余成交佣金', line.balanceCommission],
        ['剩余公司收入', line.balanceCompanyCommission],
        ['剩余成交奖', line.balanceDealPrize],
      ]}
    />
    <AmountRow
      red
      amounts={[
        ['本次成交佣金', line.currentCommission],
        ['本次公司收入', line.currentCompanyCommission],
        ['本次成交奖', line.currentDealPrize],
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: scaleSize(8) },
  row: {
    flexDirection: 'row',
    paddingVertical: scaleSize(16),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  cell: { flex: 1, alignItems: 'center', gap: scaleSize(8), paddingHorizontal: scaleSize(8) },
  label: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(36),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  amount: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  red: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
});
