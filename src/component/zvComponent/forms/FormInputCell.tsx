import { StyleSheet } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { FormRow, formText } from './FormRow';
import type { TypedProps } from './InputCell';
import { TextField } from './TextField';

/** A row with several lines of text to type. */
export function FormInputCell(props: TypedProps) {
  const { value, onChange, placeholder = '请输入', pattern, maxLength, ...row } = props;
  return (
    <FormRow {...row} isTall={!row.isTwoLine}>
      <TextField
        style={[formText.input, styles.area, !row.isTwoLine && styles.besideTitle]}
        aria-label={row.title}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
        multiline
        pattern={pattern}
        maxLength={maxLength}
        editable={!row.isReadOnly && !row.isNone}
        onChangeText={onChange}
      />
    </FormRow>
  );
}

const styles = StyleSheet.create({
  area: { height: scaleSize(210), lineHeight: scaleSize(40), textAlignVertical: 'top' },
  besideTitle: { marginVertical: scaleSize(29) },
});
