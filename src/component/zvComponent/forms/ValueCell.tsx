/*
 * Draws a form row that shows a value, or a hint while the value is empty, and leaves the choosing
 * to its parent. A tap calls `onPress`; the row keeps no state, so a new value appears once the
 * parent passes it in.
 */
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { NO_CHOICE } from '@/utils/selectLists';
import { Icon } from '../Icon';
import { AppImages, type ImageSource, KitImages } from '../images';
import { PressableIcon } from '../PressableIcon';
import { FormRow, formText, type RowProps } from './FormRow';

export interface ValueCellProps extends RowProps {
  value: string | null | undefined;
  placeholder?: string;
  /** Opens the picker of the value. Without it the row is read-only. */
  onPress?: () => void;
  /** Adds a clear button. */
  onClear?: () => void;
  /** Shown at the row's end instead of the arrow. */
  icon?: ImageSource;
}

/** A row whose value is chosen, not typed. */
export function ValueCell({ value, placeholder, onPress, onClear, icon, ...row }: ValueCellProps) {
  const open = () => {
    // A tap on the row needn't take the focus from a text field, so the keyboard is closed before
    // the parent opens anything.
    Keyboard.dismiss();
    onPress?.();
  };
  // Hides the arrow and the clear button only. `FormRow` gets `open` even if this is false,
  // together with the flags.
  const canChange = onPress && !row.isReadOnly && !row.isNone;
  // An empty value has nothing to clear, so neither `FormRow` nor the button gets a handler.
  const clear = canChange && value ? onClear : undefined;
  return (
    <FormRow {...row} onPress={onPress && open} onClear={clear}>
      <Text style={[formText.value, styles.value, !value && formText.hint]}>
        {value || (placeholder ?? (onPress && NO_CHOICE))}
      </Text>
      {clear && (
        <View accessibilityElementsHidden>
          <PressableIcon
            icon={AppImages.commonClearImage}
            label={`清空${row.title}`}
            size={ICON_SIZE}
            style={styles.icon}
            onPress={clear}
          />
        </View>
      )}
      {canChange && <Icon source={icon ?? KitImages.iconRight} size={ICON_SIZE} style={styles.icon} />}
    </FormRow>
  );
}

const ICON_SIZE = scaleSize(36);

const styles = StyleSheet.create({
  value: { flex: 1, minWidth: 0, paddingVertical: scaleSize(24) },
  icon: { marginLeft: scaleSize(28) },
});
