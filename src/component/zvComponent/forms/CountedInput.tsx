import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { TextField, type TextFieldProps } from './TextField';

interface CountedInputProps
  extends Pick<
    TextFieldProps,
    'aria-label' | 'placeholder' | 'pattern' | 'maxLength' | 'editable' | 'value' | 'style'
  > {
  onChange?: (text: string) => void;
  /**
   * Refuses changes that make the text longer than this; `maxLength` cuts the input instead. A text that is
   * already too long can be shortened.
   */
  limit?: number;
  /** The count's colour, once there is a text. */
  countColor?: string;
}

const RED = TEXT_COLOR.TEXT_RED_VIII_COLOR;

/** A rounded multi-line field. Counts the characters if `limit` or `maxLength` is set. */
export function CountedInput(props: CountedInputProps) {
  const { value, onChange, style, countColor = RED, limit: ownLimit, ...field } = props;
  const limit = ownLimit ?? field.maxLength;
  const { length } = String(value ?? '');
  return (
    <View style={styles.box}>
      <TextField
        style={[styles.input, style]}
        multiline
        placeholder="请输入"
        placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
        {...field}
        value={value}
        onChangeText={(text) => text.length <= Math.max(limit ?? text.length, length - 1) && onChange?.(text)}
      />
      {limit !== undefined && (
        <Text style={styles.count}>
          <Text style={length > 0 && { color: countColor }}>{length}</Text>/{limit}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    padding: scaleSize(24),
    paddingBottom: scaleSize(16),
    gap: scaleSize(8),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_II_COLOR,
  },
  input: {
    height: scaleSize(160),
    padding: 0,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
    textAlignVertical: 'top',
  },
  count: { textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
