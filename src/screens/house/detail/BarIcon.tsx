/*
 * Draws an icon above a short text as one button and leaves the action to the caller through
 * `onPress`.
 */
import { StyleSheet, Text } from 'react-native';
import type { ImageSource } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * The caller owns all state; the button keeps none.
 */
interface BarIconProps {
  text: string;
  icon: ImageSource;
  /**
   * Blocks the press and also fades the button to 40% opacity, so the user can see that it is
   * locked.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** A small button of the bottom bar: an icon above a text. */
export const BarIcon = ({ text, icon, disabled, onPress }: BarIconProps) => (
  <Touchable
    onPress={onPress}
    disabled={disabled}
    accessibilityRole="button"
    style={[styles.action, disabled && styles.disabled]}
  >
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

/**
 * The width is a minimum, so a longer text widens the button, while the fixed height keeps
 * neighbouring buttons aligned.
 */
const styles = StyleSheet.create({
  action: {
    minWidth: scaleSize(88),
    height: scaleSize(104),
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.4 },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
});
