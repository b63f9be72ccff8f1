import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, type TextInputInstance, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { AppImages, type ImageSource } from '../images';
import { DoubleTapGuard } from '../overlays/DoubleTapGuard';
import { PressableIcon } from '../PressableIcon';
import { formText } from './FormRow';
import { TextField, type TextFieldProps } from './TextField';

interface ClearableFieldProps extends Omit<TextFieldProps, 'ref' | 'onChangeText' | 'onFocus' | 'onBlur'> {
  title: string;
  onChangeText: (text: string) => void;
  /** Shown instead of the clear icon. Its press focuses the field. */
  editIcon?: ImageSource;
  /** Shows the clear icon even while the focused field is empty. */
  showsClearIfEmpty?: boolean;
  iconStyle?: StyleProp<ViewStyle>;
  /** Content between the text and the icon, such as a unit. */
  children?: ReactNode;
}

/** A text field with an icon that clears it, shown while the field has the focus. */
export function ClearableField(props: ClearableFieldProps) {
  const { title, editIcon, showsClearIfEmpty, iconStyle, children, ...field } = props;
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setFocused] = useState(false);
  const canClear = isFocused && (!!field.value || showsClearIfEmpty);
  const icon = canClear ? AppImages.commonClearImage : editIcon;
  return (
    <>
      <TextField
        placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
        {...field}
        ref={input}
        style={[formText.input, field.style]}
        aria-label={title}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {children}
      {icon && (
        // Handles taps on the guard: an unhandled tap would close the keyboard.
        <View style={iconStyle} onStartShouldSetResponder={() => true}>
          <PressableIcon
            icon={icon}
            label={`${canClear ? '清空' : '编辑'}${title}`}
            size={ICON}
            keepsFocus={canClear}
            onPress={() => {
              if (canClear) field.onChangeText('');
              input.current?.focus();
            }}
          />
          {canClear && <DoubleTapGuard finger={{ x: 0, y: ICON / 2 }} />}
        </View>
      )}
    </>
  );
}

const ICON = scaleSize(36);
