/*
 * Builds a form row around one `TextField` and puts optional controls to its right: a clear
 * button, an icon button, a code button with a countdown, and a unit. The text isn't stored here:
 * changes go up through `onChange`, and the field shows what the parent passes back as `value`.
 * The clear and icon buttons reach the field through a shared ref, to give it the focus.
 */
import { useRef } from 'react';
import { type KeyboardTypeOptions, StyleSheet, Text, type TextInputInstance, View } from 'react-native';
import { pixelRatio, scaleSize, setSpText } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { AppImages, type ImageSource } from '../images';
import { PressableIcon } from '../PressableIcon';
import { Touchable } from '../Touchable';
import { useCountdown } from '../useCountdown';
import { FormRow, formText, type RowProps } from './FormRow';
import { TextField } from './TextField';
import type { TypingRules } from './typed';

export interface TypedProps extends RowProps, TypingRules {
  value: string | number | null | undefined;
  /**
   * Gets the text after `TextField` has applied the typing rules, or '' from the clear button.
   * `TextField` receives this very function, so a handler that returns false refuses the typed
   * text.
   */
  onChange?: (text: string) => void;
  placeholder?: string;
}

interface InputCellProps extends TypedProps {
  keyboardType?: KeyboardTypeOptions;
  /**
   * Any defined value, even false, turns off autocorrection and capitalisation. Pass false rather
   * than undefined while a password is shown.
   */
  isSecret?: boolean;
  /** Lets password managers suggest a new password or fill in the current one. */
  autoComplete?: 'new-password' | 'current-password';
  unit?: string;
  /** A button at the right end. Without `onIconPress` it focuses the field. */
  icon?: ImageSource;
  iconLabel?: string;
  onIconPress?: () => void;
  /** Adds the button "获取验证码", which calls this and counts down if the result is true. */
  sendCode?: () => boolean | undefined;
}

/** A row with a one-line text field. */
export function InputCell(props: InputCellProps) {
  const { value, placeholder = '请输入', reads, pattern, maxLength, ...others } = props;
  const { onChange, unit, icon, iconLabel, onIconPress, sendCode, keyboardType, ...form } = others;
  // Whatever is left in `row` goes to `FormRow`. A new prop meant for this component must be taken
  // out in one of these three steps, or it ends up there.
  const { isSecret, autoComplete, ...row } = form;
  // With `??`, only null and undefined become an empty text. The number 0 becomes "0", which is a
  // text that can be cleared.
  const text = String(value ?? '');
  const field = useRef<TextInputInstance>(null);
  const canType = !row.isReadOnly && !row.isNone;
  const canClear = !!text && canType && !sendCode;
  return (
    <FormRow {...row}>
      <View style={styles.field}>
        <TextField
          ref={field}
          style={[formText.input, styles.input]}
          aria-label={row.title}
          value={text}
          placeholder={placeholder}
          placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
          keyboardType={keyboardType}
          reads={reads}
          pattern={pattern}
          maxLength={maxLength}
          returnKeyType="done"
          secureTextEntry={isSecret}
          editable={canType}
          {...(isSecret !== undefined && asTyped)}
          autoComplete={sendCode ? 'one-time-code' : autoComplete}
          passwordRules={autoComplete === 'new-password' ? PASSWORD_RULES : undefined}
          onChangeText={onChange}
        />
      </View>
      {canClear && (
        <PressableIcon
          size={ICON_SIZE}
          style={styles.icon}
          icon={AppImages.commonClearImage}
          label="清空"
          onPress={() => {
            // This bypasses `TextField` and its rules, so '' is reported even if `pattern`
            // requires at least one character.
            onChange?.('');
            // Lets the user type the new text without pressing the field again.
            field.current?.focus();
          }}
        />
      )}
      {icon && (
        <PressableIcon
          size={ICON_SIZE}
          style={styles.icon}
          icon={icon}
          label={iconLabel}
          onPress={onIconPress ?? (() => field.current?.focus())}
        />
      )}
      {sendCode && <CodeButton onPress={sendCode} />}
      {!!unit && <Text style={[formText.value, styles.unit]}>{unit}</Text>}
    </FormRow>
  );
}

/**
 * The countdown is held in this component, so that its ticks re-render the button and not the
 * whole row with its field.
 */
function CodeButton({ onPress }: { onPress: () => boolean | undefined }) {
  const { seconds, start } = useCountdown();
  return (
    <Touchable
      style={styles.code}
      accessibilityRole="button"
      disabled={seconds > 0}
      onPress={() => {
        // The result is needed at once: a handler that returns nothing, or a promise, doesn't
        // start the countdown.
        if (onPress() === true) start();
      }}
    >
      <View style={styles.codeLine} />
      <Text style={[styles.codeText, seconds > 0 && styles.counting]} maxFontSizeMultiplier={1.1}>
        {seconds > 0 ? `${seconds}s` : '获取验证码'}
      </Text>
    </Touchable>
  );
}

/** A shown password must not be autocorrected or capitalised. */
const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const;
/** Rules for passwords that iPhones suggest. */
const PASSWORD_RULES = 'minlength: 8; maxlength: 16; required: lower; required: upper; required: digit;';

const ICON_SIZE = scaleSize(36);

/**
 * `field` needs its own height, since the absolutely positioned input inside adds nothing to its
 * size.
 */
const styles = StyleSheet.create({
  field: { flex: 1, height: scaleSize(94) },
  // Positioned absolutely, so that browsers lay out only this field when the user types.
  input: { position: 'absolute', inset: 0 },
  icon: { marginLeft: scaleSize(28) },
  unit: { marginLeft: scaleSize(16) },
  code: {
    minWidth: scaleSize(200),
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(16),
  },
  codeLine: { width: pixelRatio(1), height: scaleSize(40), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  codeText: { fontSize: setSpText(32), color: THEME_COLOR },
  counting: { color: TEXT_COLOR.TEXT_X_COLOR },
});
