/*
 * Draws a floating button that only reports presses; the scrolling is left to the `onPress` of the
 * caller.
 */
import { StyleSheet, Text } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { Device } from '@/utils/Device';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

export const BackToTopButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} accessibilityRole="button" style={styles.button}>
    <Image source={AppImages.backToTopBg} style={StyleSheet.absoluteFill} />
    <Image source={AppImages.backToTop} style={styles.icon} />
    <Text style={styles.text}>置顶</Text>
  </Touchable>
);

/**
 * The button is positioned absolutely, so it takes no room in the layout and is placed from its
 * parent's bottom right corner. The background image fills it and comes first among the children,
 * so the icon and the text are drawn over it.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: scaleSize(12),
    bottom: scaleSize(Device.isiOSX_pro ? 178 : 228),
    width: scaleSize(88),
    height: scaleSize(88),
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
});
