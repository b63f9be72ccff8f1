/*
 * Offers two amount fields in one row and swaps their values if the first is greater. Each
 * accepted change is reported at once, together with the other end. Sorting waits for a timer that
 * starts when a field loses the focus and is cancelled when either field gains it, so nothing is
 * swapped while the user moves between them.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { RegularUtil } from '@/utils/RegularUtil';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { FormRow, formText, type RowProps } from './FormRow';
import { TextField } from './TextField';

type Amount = string | number | null | undefined;

/**
 * Compares numbers, not texts: "10" and "9" become "9" and "10", though "10" sorts first as a
 * text. If an end is missing or isn't a number, the order stays.
 */
export const sortedRange = ([from, to]: readonly [Amount, Amount]) =>
  from && to && Number(from) > Number(to) ? ([to, from] as const) : ([from, to] as const);

const AMOUNT = { test: RegularUtil.NumberRegular };

/** The focus may take this long to move from one field to the other. */
const FOCUS_MS = 100;

interface RangeInputCellProps extends RowProps {
  /** The lower and the upper end. */
  value: readonly [Amount, Amount];
  onChange: (from: string, to: string) => void;
  placeholders?: readonly [string, string];
  unit?: string;
}

/** A row for two amounts, sorted once the user has left both fields. */
export function RangeInputCell(props: RangeInputCellProps) {
  const { value, onChange, placeholders = ['最小值', '最大值'], unit, ...row } = props;
  const report = (from: Amount, to: Amount) => onChange(String(from ?? ''), String(to ?? ''));

  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  const sort = useRef(() => {});
  // Runs after every render, so that the timer sorts the latest `value` and not the one from the
  // render in which the field was left.
  useLayoutEffect(() => {
    sort.current = () => {
      const sorted = sortedRange(value);
      // Checking one end is enough, as ends that were swapped always differ. An unchanged order
      // isn't reported.
      if (sorted[0] !== value[0]) report(...sorted);
    };
  });
  // Without this, a row removed within the delay would still call `onChange`.
  useEffect(() => () => clearTimeout(leaving.current), []);

  // Called as a function, not rendered as a component: a component defined here would be a new
  // type on each render, and its field would be remounted and lose the focus.
  const end = (amount: Amount, placeholder: string, onType: (text: string) => void) => (
    <TextField
      style={[formText.input, styles.end]}
      aria-label={`${row.title}${placeholder}`}
      value={amount}
      reads="amount"
      pattern={AMOUNT}
      placeholder={placeholder}
      placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
      returnKeyType="done"
      editable={!row.isReadOnly && !row.isNone}
      onChangeText={onType}
      onFocus={() => clearTimeout(leaving.current)}
      onBlur={() => {
        leaving.current = setTimeout(() => sort.current(), FOCUS_MS);
      }}
    />
  );
  return (
    <FormRow {...row}>
      {end(value[0], placeholders[0], (text) => report(text, value[1]))}
      <Text style={[formText.hint, styles.dash]}>—</Text>
      {end(value[1], placeholders[1], (text) => report(value[0], text))}
      {!!unit && <Text style={formText.value}>{unit}</Text>}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  end: { height: scaleSize(94) },
  dash: { marginHorizontal: scaleSize(16) },
});
