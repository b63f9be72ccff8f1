/*
 * Draws one share action as an icon above its label, sized so that three fit side by side. A
 * disabled button both ignores presses and fades.
 */
import { StyleSheet, Text } from 'react-native';
import type { ImageSource } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface ShareButtonProps {
  icon: ImageSource;
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Takes a third of its row. */
export const ShareButton = ({ icon, text, disabled, onPress }: ShareButtonProps) => (
  <Touchable
    style={[styles.button, disabled && styles.disabled]}
    disabled={disabled}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

/**
 * Exported as well as used for the button, so a change here also reaches code that lays itself out
 * by this height. The icon takes 100 of the 166 units.
 */
export const SHARE_HEIGHT = scaleSize(166);

/**
 * 33.33% stays just under a third, so three buttons never exceed their row.
 */
const styles = StyleSheet.create({
  button: { width: '33.33%', height: SHARE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  icon: { width: scaleSize(100), height: scaleSize(100) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
