import { StyleSheet, Text, TextInput } from 'react-native';
import { RegularUtil } from '@/utils/RegularUtil';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { FormRow, formText, type RowProps } from './FormRow';

type Amount = string | number | null | undefined;

interface RangeInputCellProps extends RowProps {
  /** The lower and the upper end. */
  value: readonly [Amount, Amount];
  onChange: (from: string, to: string) => void;
  placeholders?: readonly [string, string];
  unit?: string;
}

/** A row for two amounts. Ends in the wrong order change places when the user leaves them. */
export function RangeInputCell(props: RangeInputCellProps) {
  const { value, onChange, placeholders = ['最小值', '最大值'], unit, ...row } = props;
  const [from, to] = value.map((end) => String(end ?? '')) as [string, string];
  const type = (typedFrom: string, typedTo: string) => {
    if ([typedFrom, typedTo].every((end) => !end || RegularUtil.NumberRegular(end)))
      onChange(typedFrom, typedTo);
  };
  const sort = () => {
    if (from && to && Number(from) > Number(to)) onChange(to, from);
  };
  const end = (text: string, placeholder: string, onType: (text: string) => void) => (
    <TextInput
      style={[formText.input, styles.end]}
      aria-label={`${row.title}${placeholder}`}
      value={text}
      placeholder={placeholder}
      placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
      keyboardType="numeric"
      returnKeyType="done"
      editable={!row.isReadOnly && !row.isNone}
      onChangeText={onType}
      onBlur={sort}
    />
  );
  return (
    <FormRow {...row}>
      {end(from, placeholders[0], (text) => type(text, to))}
      <Text style={[formText.hint, styles.dash]}>—</Text>
      {end(to, placeholders[1], (text) => type(from, text))}
      {!!unit && <Text style={formText.value}>{unit}</Text>}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  end: { height: scaleSize(94) },
  dash: { marginHorizontal: scaleSize(16) },
});
