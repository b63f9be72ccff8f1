/*
 * Shows a card with either the sale's total or its three part amounts, and hands all four back as
 * numbers. The fields edit texts held in the card's state; confirming converts them, checks them
 * with the rules in `amountRules` and then either shows a toast or calls `onConfirm`. The card
 * changes nothing in the sale itself, so the caller has to store the result and close the card.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { ClearableField } from '@/component/zvComponent/forms/ClearableField';
import { FormRow, formText } from '@/component/zvComponent/forms/FormRow';
import { CentredCard } from '@/component/zvComponent/overlays/CentredCard';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import type { SellOrder } from '@/data/stateMent/sales';
import { amountOf, typedAmount } from '@/utils/amounts';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import {
  AMOUNT_PATTERN,
  type AmountName,
  type Amounts,
  faultOfParts,
  faultOfTotal,
  isAmount,
  partAmounts,
  withOwnTotal,
} from './amountRules';

interface AmountCardProps {
  order: SellOrder;
  /** Edits the sale's total instead of its parts. */
  isTotal: boolean;
  /**
   * Neither this nor `onConfirm` closes the card; the caller does so by no longer rendering it.
   */
  onCancel: () => void;
  /**
   * Receives all four amounts, including those that had no field on the card.
   */
  onConfirm: (amounts: Amounts) => void;
}

/**
 * Shaped like an entry of `partAmounts`, but without `limit`, so that both kinds of card can
 * render the same list of fields.
 */
const totalAmount = { name: 'currentSettlementPrice', of: '总计可结', placeholder: '请输入金额' } as const;

/** Edits the amounts settled for one sale. */
export function AmountCard({ order, isTotal, onCancel, onConfirm }: AmountCardProps) {
  const fields = isTotal ? [totalAmount] : partAmounts;
  // Holds all four amounts even though only some have a field, because the total is checked
  // against the parts. They stay texts so that unfinished input such as "-" or "12." survives
  // while typing. The initial values are read once, so another sale needs a newly mounted card.
  const [texts, setTexts] = useState(() => ({
    currentCommission: typedAmount(order.currentCommission),
    currentCompanyCommission: typedAmount(order.currentCompanyCommission),
    currentDealPrize: typedAmount(order.currentDealPrize),
    currentSettlementPrice: typedAmount(order.currentSettlementPrice),
  }));

  const confirm = () => {
    // Only the visible fields are tested for being numbers. A hidden one that is empty becomes 0
    // here, as `Number('')` is 0.
    const amounts = Object.fromEntries(
      Object.entries(texts).map(([name, text]) => [name, Number(text)]),
    ) as Amounts;
    // With parts of 60, 30 and 20, a total of 100 is refused because the parts add up to 110; a
    // total of 110 or more passes.
    const fault = isTotal ? faultOfTotal(amounts) : faultOfParts(amounts, order);
    // If the sale had parts of 60, 30 and 10 and a total of 100, lowering 60 to 50 makes the total
    // 90. Had the total been 120, it would stay 120.
    if (fault) Toast.show(fault);
    else onConfirm(isTotal ? amounts : withOwnTotal(amounts, order));
  };
  return (
    <CentredCard
      title="修改金额"
      onCancel={onCancel}
      onConfirm={confirm}
      isIncomplete={!fields.every(({ name }) => isAmount(texts[name]))}
    >
      <View style={styles.estate}>
        <Text style={styles.name}>{order.houseName}</Text>
        <Text style={styles.address}>{order.houseAddress}</Text>
      </View>
      {!isTotal && (
        <RecordRows
          rows={[
            { label: '报备单号', value: order.reportNo },
            { label: '房间', value: order.roomInfo },
            { label: '面积', value: order.areaInfo && `${order.areaInfo}m²` },
          ]}
        />
      )}
      {fields.map(({ name, of, placeholder }) => (
        <AmountField
          key={name}
          title={`本次${of}`}
          placeholder={placeholder}
          unit={isTotal ? '元' : undefined}
          allowsMinus={partAmounts.some(({ limit }) => amountOf(order[limit]) < 0)}
          text={texts[name]}
          onChange={(text) => setTexts((former) => ({ ...former, [name as AmountName]: text }))}
        />
      ))}
    </CentredCard>
  );
}

interface AmountFieldProps {
  title: string;
  placeholder: string;
  /**
   * Left out for the parts; only the total shows 元 after the input.
   */
  unit?: string;
  /** Adds a minus to the keyboard, for sales with a negative remaining amount. */
  allowsMinus: boolean;
  text: string;
  onChange: (text: string) => void;
}

const AmountField = ({ title, placeholder, unit, allowsMinus, text, onChange }: AmountFieldProps) => (
  <FormRow title={title} isRequired>
    <Text style={formText.value}>¥</Text>
    <ClearableField
      title={title}
      style={styles.input}
      value={text}
      placeholder={placeholder}
      reads="amount"
      keyboardType={allowsMinus ? 'numbers-and-punctuation' : undefined}
      pattern={AMOUNT_PATTERN}
      maxLength={20}
      returnKeyType="done"
      onChangeText={onChange}
    />
    {!!unit && <Text style={[formText.value, styles.unit]}>{unit}</Text>}
  </FormRow>
);

const styles = StyleSheet.create({
  estate: { gap: scaleSize(8), paddingHorizontal: scaleSize(24) },
  name: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '500',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  address: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  input: { height: scaleSize(94) },
  unit: { marginLeft: scaleSize(16) },
});
