/*
 * Turns the options into the value and label pairs that `CheckBox` lists in three columns, and
 * passes each selection it reports to `onChange`. The row holds no state; the selection comes from
 * the parent through `value`.
 */
import { StyleSheet } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { CheckBox } from '../pickers/CheckBox';
import { type Choice, choiceText, choiceValue } from './choice';
import { FormRow, type RowProps } from './FormRow';

interface ChecksCellProps<Value extends string | number> extends RowProps {
  options: readonly Choice<Value>[];
  /** The chosen values, in the order of the taps. */
  value: readonly Value[] | null | undefined;
  onChange: (values: Value[]) => void;
}

/** A row with options of which the user can choose any number. */
export function ChecksCell<Value extends string | number>(props: ChecksCellProps<Value>) {
  const { options, value, onChange, ...row } = props;
  // `isTwoLine` follows the spread, so the options stand below the title whatever the caller
  // passes. Null or undefined counts as nothing chosen, and the spread into a new array keeps the
  // parent's readonly one out of `CheckBox`.
  return (
    <FormRow {...row} isTwoLine>
      <CheckBox
        multiple
        column={3}
        listData={options.map((choice) => ({ value: choiceValue(choice), label: choiceText(choice) }))}
        value={[...(value ?? [])]}
        handleChange={(values) => onChange(values as Value[])}
        style={styles.choices}
        itemStyle={styles.choice}
      />
    </FormRow>
  );
}

const styles = StyleSheet.create({
  choices: { flex: 1, paddingHorizontal: 0 },
  choice: { width: scaleSize(216), marginTop: 0 },
});
