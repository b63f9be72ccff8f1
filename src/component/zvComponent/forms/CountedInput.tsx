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
   * A change that would go beyond it is refused as a whole. With a `maxLength` a pasted text is cut instead. A text
   * that is too long already can be shortened.
   */
  limit?: number;
  /** Of the count, once there is a text. */
  countColor?: string;
}

const RED = TEXT_COLOR.TEXT_RED_VIII_COLOR;

/** A soft field for several lines of text, with a count of them in its corner if there is a limit. */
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
