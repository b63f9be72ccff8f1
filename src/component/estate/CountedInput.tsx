import { StyleSheet, Text, View } from 'react-native';
import { TextField, type TextFieldProps } from '@/component/zvComponent/forms/TextField';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface CountedInputProps
  extends Pick<TextFieldProps, 'aria-label' | 'placeholder' | 'maxLength' | 'style'> {
  value: string;
  onChange: (text: string) => void;
  /**
   * A change that would go beyond it is refused as a whole. With a `maxLength` a pasted text is cut instead. A text
   * that is too long already can be shortened.
   */
  limit: number;
  /** Of the count, once there is a text. */
  countColor?: string;
}

/** Several lines of text with a count of them below. */
export const CountedInput = (props: CountedInputProps) => {
  const { value, onChange, limit, countColor = THEME_COLOR, style, ...input } = props;
  return (
    <View>
      <TextField
        style={[styles.input, style]}
        multiline
        placeholder="请输入"
        placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
        {...input}
        value={value}
        onChangeText={(text) => text.length <= Math.max(limit, value.length - 1) && onChange(text)}
      />
      <Text style={styles.count}>
        <Text style={!!value && { color: countColor }}>{value.length}</Text>/{limit}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  input: {
    height: scaleSize(160),
    padding: 0,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
    textAlignVertical: 'top',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  count: {
    marginTop: scaleSize(8),
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_X_COLOR,
  },
});
