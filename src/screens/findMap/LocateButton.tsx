/*
 * Draws a small button with an icon and a label in the lower right corner of its parent. It holds
 * no state and doesn't find the position itself: a tap just runs `onPress`, which `MapSheet` fills
 * with its own `onLocate`. Its absolute position lets it lie over the map without taking up room
 * in the layout.
 */
import { StyleSheet, Text } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

export const LocateButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} accessibilityRole="button" style={styles.button}>
    <Image source={AppImages.myLocationIcon} style={styles.icon} />
    <Text style={styles.text}>定位</Text>
  </Touchable>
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
  icon: { width: scaleSize(40), height: scaleSize(40) },
  text: { marginTop: scaleSize(4), fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
});
