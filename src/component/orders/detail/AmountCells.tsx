/*
 * Arranges labelled amounts in a shaded box of centred cells. Each value takes one of two paths:
 * an object's `text` goes to the screen as it is, while anything else is formatted by
 * `enteredYuan`, whose empty result is replaced by the placeholder. An amount of 0 therefore reads
 * as missing, not as zero yuan.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { type Amount, amountOf } from '@/utils/amounts';
import { groupArray, yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Empty for 0 and missing amounts, which haven't been entered yet. */
export const enteredYuan = (amount?: Amount) => (amountOf(amount) ? yuan(amount) : '');

/**
 * The test for null is needed because `typeof null` is 'object' too, and reading `text` from it
 * would throw.
 */
const isText = (amount?: Amount | { text: string }) => typeof amount === 'object' && amount !== null;

/**
 * Labels also serve as React keys, so they must differ within a row, and so must the first labels
 * of the rows.
 */
interface AmountCellsProps {
  /** Amounts are shown in yuan, a `text` unchanged. */
  amounts: [label: string, amount?: Amount | { text: string }][];
}

/** Amounts below their labels, three in a row. */
export const AmountCells = ({ amounts }: AmountCellsProps) => (
  <View style={styles.cells}>
    {groupArray(amounts, 3).map((row) => (
      <View key={row[0]?.[0]} style={styles.row}>
        {row.map(([label, amount]) => (
          <View key={label} style={styles.cell}>
            <Text style={styles.label}>{label}</Text>
            <FittedText style={styles.amount}>
              {isText(amount) ? amount.text : enteredYuan(amount) || NO_VALUE_TEXT}
            </FittedText>
          </View>
        ))}
      </View>
    ))}
  </View>
);

/**
 * Cells share the width of their row equally through `flex: 1`.
 */
const styles = StyleSheet.create({
  cells: { marginHorizontal: scaleSize(24), borderRadius: scaleSize(8), backgroundColor: '#F7F8FF' },
  row: { flexDirection: 'row', paddingVertical: scaleSize(20) },
  cell: { flex: 1, alignItems: 'center', gap: scaleSize(8), paddingHorizontal: scaleSize(2) },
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
});
