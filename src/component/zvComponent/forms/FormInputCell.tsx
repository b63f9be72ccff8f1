/*
 * Offers one set of field props in two looks. With `isTwoLine` the text goes into the rounded
 * `CountedInput` below the title, which shows a count if `maxLength` is set; otherwise a plain
 * field stands beside the title.
 */
import { StyleSheet } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { CountedInput } from './CountedInput';
import { FormRow, formText } from './FormRow';
import type { TypedProps } from './InputCell';
import { TextField } from './TextField';

/** A row with a multi-line text field. */
export function FormInputCell(props: TypedProps) {
  // `isNone` locks the field even with `noneGivesWay`.
  const { value, onChange, placeholder = '请输入', pattern, maxLength, ...row } = props;
  const field = {
    'aria-label': row.title,
    value,
    placeholder,
    pattern,
    maxLength,
    editable: !row.isReadOnly && !row.isNone,
  };
  return (
    <FormRow {...row} isTall={!row.isTwoLine}>
      {row.isTwoLine ? (
        <CountedInput {...field} onChange={onChange} />
      ) : (
        <TextField
          {...field}
          style={[formText.input, styles.area]}
          placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
          multiline
          onChangeText={onChange}
        />
      )}
    </FormRow>
  );
}

/**
 * The margin of 29 equals the top padding `FormRow` gives a tall row's title, so the title and the
 * first line of text start level.
 */
const styles = StyleSheet.create({
  area: { height: scaleSize(210), marginVertical: scaleSize(29), textAlignVertical: 'top' },
});
