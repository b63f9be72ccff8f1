/*
 * Draws a pressable line that says the surroundings failed to load; a press goes straight to
 * `onPress`, and the line dims while held. It keeps no loading state, so the caller decides when
 * to show or remove it.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Stands where the places would, had they been loaded. */
export const RetryLine = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    onPress={onPress}
    accessibilityRole="button"
    style={({ pressed }) => [styles.line, pressed && styles.pressed]}
  >
    <Text style={styles.text}>周边信息加载失败，点击重新加载</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  line: { height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
