import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { pixelRatio, scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

export interface CardButtonProps {
  text: string;
  color?: string;
  borderColor?: string;
  onPress: () => void;
}

/** An outlined button at the bottom of a card. Taps just outside the outline count, too. */
export const CardButton = ({ text, color = THEME_COLOR, borderColor = color, onPress }: CardButtonProps) => (
  <Touchable onPress={onPress} accessibilityRole="button" style={styles.touch}>
    <Text style={[styles.text, { color, borderColor }]}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  touch: { paddingVertical: scaleSize(16), paddingHorizontal: scaleSize(12) },
  text: {
    minWidth: scaleSize(136),
    paddingHorizontal: scaleSize(20),
    lineHeight: scaleSize(56),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    borderWidth: pixelRatio(1),
    borderRadius: scaleTextHeight(30),
  },
});
