/*
 * Draws one line of the login form: a text input, a clear icon while there is text, and an
 * optional eye icon, above a line that takes the theme colour on focus. It keeps no text or focus
 * state of its own; both come in as props and changes go out through callbacks, so the parent must
 * feed them back.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { TextField } from '@/component/zvComponent/forms/TextField';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable, type TouchableProps } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface LoginFieldProps {
  value: string;
  placeholder: string;
  /**
   * Colours the line below; it doesn't move the focus.
   */
  isFocused: boolean;
  /**
   * Also receives '' when the user taps the clear icon.
   */
  onChange: (text: string) => void;
  onFocusChange: (focused: boolean) => void;
  /** Adds an eye icon that shows or hides the password. */
  onToggleHidden?: () => void;
  /**
   * Masks the text and selects the eye icon and its label. Left out, the text is readable.
   */
  isHidden?: boolean;
  /**
   * Called by the keyboard's done key.
   */
  onSubmit?: () => void;
}

/**
 * The presence of onToggleHidden decides two things: whether the eye is drawn and whether the
 * input is read as a phone-like account.
 */
export function LoginField(props: LoginFieldProps) {
  const { value, placeholder, isFocused, onChange, onFocusChange, onToggleHidden, isHidden } = props;
  // Needed so that the clear icon can put the focus back into the input.
  const field = useRef<TextInputInstance>(null);
  return (
    <View>
      <View style={styles.row}>
        <TextField
          ref={field}
          style={styles.input}
          value={value}
          // The field without an eye icon is for the account name, which can be a phone number.
          reads={onToggleHidden ? undefined : 'phone'}
          keyboardType="default"
          placeholder={placeholder}
          placeholderTextColor={TEXT_COLOR.TEXT_X_COLOR}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          secureTextEntry={isHidden}
          onChangeText={onChange}
          onFocus={() => onFocusChange(true)}
          onBlur={() => onFocusChange(false)}
          onSubmitEditing={props.onSubmit}
        />
        {!!value && (
          <IconButton
            icon={AppImages.commonShadowClearImage}
            accessibilityLabel="清空"
            tabIndex={-1}
            onPress={() => {
              onChange('');
              // Focusing again lets the user type the new text right after clearing.
              field.current?.focus();
            }}
          />
        )}
        {onToggleHidden && (
          <IconButton
            icon={isHidden ? AppImages.loginEyeCloseGrayImage : AppImages.loginEyeOpenGrayImage}
            accessibilityLabel={isHidden ? '显示密码' : '隐藏密码'}
            onPress={onToggleHidden}
          />
        )}
      </View>
      <SeparatorLine style={[styles.line, isFocused && styles.focusedLine]} />
    </View>
  );
}

/**
 * The caller's props are spread last, so a style passed in would replace the default one.
 */
const IconButton = ({ icon, ...button }: TouchableProps & { icon: ImageSource }) => (
  <Touchable style={styles.action} accessibilityRole="button" {...button}>
    <Image source={icon} style={styles.icon} />
  </Touchable>
);

/**
 * The touch area of an icon, 72 by 88, is larger than its 36 by 36 picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(108) },
  input: {
    flex: 1,
    height: '100%',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  action: { width: scaleSize(72), height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  line: { width: '100%' },
  focusedLine: { backgroundColor: THEME_COLOR },
});
