/*
 * A text field with an optional clear button, which can hold its own text or show the parent's.
 * Typing and clearing both go through `change`, which asks `onChangeText` first and stores the
 * text only if it isn't refused. With `updataProps` set, the stored text is still updated, but
 * `searchText` is shown.
 */
import { useRef, useState } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { cutText } from '../forms/cutText';
import { TextField, type TextFieldProps } from '../forms/TextField';
import { AppImages } from '../images';
import { Touchable } from '../Touchable';

interface SearchInputProps extends Omit<TextFieldProps, 'style' | 'value'> {
  /** A new value replaces the typed text. */
  value?: string | null;
  /** Shows `searchText`, which the parent controls, instead of `value`. */
  updataProps?: boolean;
  searchText?: string | null;
  clearable?: boolean;
  /**
   * Runs on clearing before `onChangeText` gets ''.
   */
  onCleans?: () => void;
  /**
   * Runs on clearing after `onChangeText` has got ''.
   */
  clearCallBack?: () => void;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  cleansStyle?: StyleProp<ImageStyle>;
}

export function SearchInput(props: SearchInputProps) {
  const { value, updataProps, searchText, clearable, onCleans, clearCallBack, ...others } = props;
  const { onChangeText, style, inputStyle, cleansStyle, ...fieldProps } = others;
  // `from` is the `value` that was current when `text` was stored, so a new `value` can be told
  // from typing.
  const [own, setOwn] = useState({ text: value ?? '', from: value });
  // Setting state while rendering makes React render again at once, before the old text is shown.
  // If `value` stays 'a' while the user types 'ab', `from` is still 'a' and the typed text stays.
  if (own.from !== value) setOwn({ text: value ?? '', from: value });
  const field = useRef<TextInputInstance>(null);
  const text = updataProps ? (searchText ?? '') : own.text;

  const change = (next: string) => {
    // Only false refuses: a handler that returns nothing accepts the text.
    if (onChangeText?.(next) === false) return false;
    setOwn({ text: next, from: value });
    return true;
  };
  const clear = () => {
    // Tapping the button may take the focus from the field, so it is given back for further
    // typing.
    field.current?.focus();
    onCleans?.();
    change('');
    clearCallBack?.();
  };
  return (
    <View style={[styles.row, style]}>
      <TextField
        ref={field}
        autoFocus
        maxLength={24}
        placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
        {...fieldProps}
        value={text}
        onChangeText={change}
        style={[styles.input, clearable && text !== '' && styles.besideClear, inputStyle]}
      />
      {clearable && text !== '' && (
        <Touchable style={styles.clear} onPress={clear} accessibilityRole="button" accessibilityLabel="清空">
          <Image source={AppImages.commonClearImage} style={[styles.clearIcon, cleansStyle]} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * `besideClear` keeps 64 units free, more than the icon's 48 plus its margin of 8, so long text
 * doesn't run under the icon.
 */
const styles = StyleSheet.create({
  row: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  input: {
    ...cutText,
    flex: 1,
    minWidth: 0,
    padding: 0,
    borderWidth: 0,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  besideClear: { paddingRight: scaleSize(64) },
  clear: {
    position: 'absolute',
    right: 0,
    width: scaleSize(88),
    height: scaleSize(88),
    paddingRight: scaleSize(8),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  clearIcon: { width: scaleSize(48), height: scaleSize(48) },
});
