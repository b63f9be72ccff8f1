/*
 * Draws a pressable with a picture stretched behind its text. A single disabled flag goes to the
 * pressable and also picks the picture, so the look of the button matches its state.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface FestiveButtonProps {
  text: string;
  disabled?: boolean;
  onPress: () => void;
  /**
   * Comes after the default size of 560 by 97 and can override it, as ExchangeCode does with 460
   * by 92.
   */
  style?: StyleProp<ViewStyle>;
}

/** The activity's wide button, with a picture as its background. */
export const FestiveButton = ({ text, disabled, onPress, style }: FestiveButtonProps) => (
  <PressableThrottle disabled={disabled} onPress={onPress} style={[styles.button, style]}>
    <Image
      source={disabled ? AppImages.signInPointInactiveBtn : AppImages.signInPointActiveBtn}
      style={StyleSheet.absoluteFill}
      contentFit="fill"
    />
    <Text style={styles.text}>{text}</Text>
  </PressableThrottle>
);

/**
 * The bottom margin counts when the text is centered, so its 8 units lift the text 4 units above
 * the middle.
 */
const styles = StyleSheet.create({
  button: {
    width: scaleSize(560),
    height: scaleSize(97),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {
    marginBottom: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: 'bold',
    color: '#FFFFFF',
  },
});
