import { StyleSheet, Text, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import type { Money } from '@/core/settlement';
import { yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface AmountRowProps {
  /** A place can stay empty, so that the amounts of several rows stand below each other. */
  amounts: ([label: string, amount?: Money] | undefined)[];
  /** In red: what is settled this time. */
  red?: boolean;
}

/** Amounts below their names, side by side. */
export const AmountRow = ({ amounts, red }: AmountRowProps) => (
  <View style={styles.row}>
    {amounts.map((entry, place) => (
      <View key={entry?.[0] ?? place} style={styles.cell}>
        {entry && (
          <>
            <Text style={styles.label} numberOfLines={1}>
              {entry[0]}
            </Text>
            <FittedText style={[styles.amount, red && styles.red]}>{yuan(entry[1])}</FittedText>
          </>
        )}
      </View>
    ))}
  </View>
);

export interface SettledSale {
  balanceCommission?: Money;
  balanceCompanyCommission?: Money;
  balanceDealPrize?: Money;
  currentCommission?: Money;
  currentCompanyCommission?: Money;
  currentDealPrize?: Money;
}

/** What is left to settle of a sale, and what a statement settles of it. */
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
