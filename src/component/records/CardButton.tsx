import { Pressable, StyleSheet, Text } from 'react-native';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

export interface CardButtonProps {
  text: string;
  color?: string;
  borderColor?: string;
  onPress: () => void;
}

/** What can be done with a record, at the foot of its card. The room around the outline takes touches too. */
export const CardButton = ({ text, color = THEME_COLOR, borderColor = color, onPress }: CardButtonProps) => (
  <Pressable onPress={onPress} accessibilityRole="button" style={styles.touch}>
    {({ pressed }) => (
      <Text style={[styles.text, { color, borderColor }, pressed && styles.pressed]}>{text}</Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  touch: { padding: scaleSize(16) },
  text: {
    minWidth: scaleSize(136),
    paddingHorizontal: scaleSize(24),
    lineHeight: scaleSize(56),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(30),
  },
  pressed: { opacity: 0.5 },
});
