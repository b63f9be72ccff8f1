/*
 * Edits the amounts of one sale in a card over the page. The record is turned into a form draft,
 * typed text goes through `enterAmount` into that draft, and only a confirmation without a fault
 * turns the draft back into a record for the caller. Until then the caller's record stays as it
 * was, so cancelling needs no undo.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import { TextField } from '@/component/zvComponent/forms/TextField';
import { CentredCard } from '@/component/zvComponent/overlays/CentredCard';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import {
  ADDITION,
  differenceIn,
  directionFault,
  enterAmount,
  fromForm,
  toForm,
} from '@/data/sellingChange/changeRules';
import { changedAmounts, type SellingChangeRecord } from '@/data/sellingChange/types';
import { yuan } from '@/utils/format';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface AmountFormProps {
  change: SellingChangeRecord;
  /**
   * Decides the direction of the change: the sign in front of the difference, and what
   * `directionFault` accepts.
   */
  tabIndex: number;
  onCancel: () => void;
  /**
   * Gets a whole record, not just the amounts. Closing the card afterwards is up to the caller.
   */
  onConfirm: (change: SellingChangeRecord) => void;
}

/** Edits the new amounts of a sale. */
export function AmountForm({ change, tabIndex, onCancel, onConfirm }: AmountFormProps) {
  // The initializer runs only on the first render. A later `change` prop doesn't replace what the
  // user has typed, so the card must be mounted again to edit another sale.
  const [form, setForm] = useState(() => toForm(change));
  const confirm = () => {
    // Checks the amounts in the order of `changedAmounts` and reports the first fault, though each
    // cell shows its own.
    const fault = changedAmounts.map(({ key }) => directionFault(tabIndex, form, key)).find(Boolean);
    if (fault) Toast.show(fault);
    else onConfirm(fromForm(form));
  };
  return (
    <CentredCard title="修改金额" onCancel={onCancel} onConfirm={confirm}>
      <View style={styles.cells}>
        {changedAmounts.map(({ key, label }) => {
          const difference = differenceIn(form, key);
          const fault = directionFault(tabIndex, form, key);
          // A fault takes the place of the difference. Otherwise the sign comes from the tab and
          // the number from `Math.abs`, so on the addition tab a difference of 500 or -500 reads
          // as a plus with the amount for 500. A zero difference keeps the sign but isn't red. An
          // absent amount becomes '', which keeps the field controlled and lets the placeholder
          // show.
          return (
            <View key={key} style={styles.cell}>
              <Text style={styles.label}>{label}</Text>
              <FittedText style={styles.before}>
                <Text>原金额:{yuan(form[`${key}From`])}</Text>
              </FittedText>
              <Text style={[styles.difference, difference !== 0 && styles.red]}>
                {fault ?? `${tabIndex === ADDITION ? '+' : '-'}${yuan(Math.abs(difference))}`}
              </Text>
              <TextField
                value={form[key] || ''}
                onChangeText={(text) => setForm(enterAmount(form, key, text))}
                placeholder="请输入修改后金额"
                placeholderTextColor={TEXT_COLOR.TEXT_X_COLOR}
                accessibilityLabel={label}
                reads="amount"
                maxLength={18}
                style={[styles.input, !!fault && styles.wrong]}
              />
            </View>
          );
        })}
      </View>
    </CentredCard>
  );
}

/**
 * Two cells with a basis of 45% take 90% of a row and leave the rest for the gap; a third would
 * need 135% and wraps. `flexGrow` then fills the row, so a last cell on its own becomes full
 * width. The height of 60 for the difference is two lines of 30.
 */
const styles = StyleSheet.create({
  cells: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(32),
  },
  cell: { flexBasis: '45%', flexGrow: 1, gap: scaleSize(8) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '500', color: TEXT_COLOR.TEXT_VVI_COLOR },
  before: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  /** Two lines high, so that the field doesn't move when an error appears. */
  difference: {
    minHeight: scaleSize(60),
    lineHeight: scaleSize(30),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.TEXT_X_COLOR,
  },
  red: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
  input: {
    height: scaleSize(72),
    padding: 0,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_DDDDDD,
    borderRadius: scaleSize(8),
  },
  wrong: { borderColor: TEXT_COLOR.TEXT_RED_VIII_COLOR },
});
