import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { ImageSource } from '@/component/zvComponent/images';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface BarIconProps {
  text: string;
  icon: ImageSource;
  disabled?: boolean;
  onPress: () => void;
}

/** A small action of the bottom bar, its picture above its name. */
export const BarIcon = ({ text, icon, disabled, onPress }: BarIconProps) => (
  <Pressable
    onPress={onPress}
    disabled={disabled}
    accessibilityRole="button"
    style={({ pressed }) => [styles.action, pressed && styles.pressed, disabled && styles.disabled]}
  >
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  action: {
    minWidth: scaleSize(88),
    height: scaleSize(104),
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  disabled: { opacity: 0.4 },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
});
