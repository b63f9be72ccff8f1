import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { ImageSource } from '@/component/zvComponent/images';
import { deviceWidth, scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface ShareButtonProps {
  icon: ImageSource;
  text: string;
  onPress: () => void;
}

/** One way to share something, a third of the window wide. */
export const ShareButton = ({ icon, text, onPress }: ShareButtonProps) => (
  <Pressable
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: deviceWidth / 3, height: scaleSize(166), alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  icon: { width: scaleSize(100), height: scaleSize(100) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
