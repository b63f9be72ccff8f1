import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';
import type { ImageSource } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface ShareButtonProps {
  icon: ImageSource;
  text: string;
  onPress: () => void;
}

/** One way to share something, a third of its row wide. */
export const ShareButton = ({ icon, text, onPress }: ShareButtonProps) => (
  <Touchable style={styles.button} onPress={onPress} accessibilityRole="button">
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { width: '33.33%', height: scaleSize(166), alignItems: 'center', justifyContent: 'center' },
  icon: { width: scaleSize(100), height: scaleSize(100) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
