import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Shows the user's own position on the map. */
export const LocateButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    onPress={onPress}
    accessibilityRole="button"
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Image source={AppImages.myLocationIcon} style={styles.icon} />
    <Text style={styles.text}>定位</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: scaleSize(28),
    bottom: scaleSize(114),
    width: scaleSize(84),
    height: scaleSize(92),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 2px 8px rgba(0,0,0,0.12)',
  },
  pressed: { opacity: 0.7 },
  icon: { width: scaleSize(40), height: scaleSize(40) },
  text: { marginTop: scaleSize(4), fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
});
