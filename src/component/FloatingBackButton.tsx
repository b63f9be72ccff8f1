/*
 * Draws a round back button that floats over the top left corner of a page, below the status bar.
 * It is positioned absolutely, so it takes no space in the layout, and pressing it goes back
 * without asking.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/component/zvComponent/images';
import { statusBarHeight } from '@/component/zvComponent/StatusBarSpacer';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';

interface FloatingBackButtonProps {
  icon: ImageSource;
  /** Colour of the disc behind the icon. */
  ground: string;
}

/** A back button for headerless pages. */
export const FloatingBackButton = ({ icon, ground }: FloatingBackButtonProps) => (
  <Touchable
    style={styles.button}
    onPress={NavigationService.goBack}
    accessibilityRole="button"
    accessibilityLabel="返回"
  >
    <View style={[styles.disc, { backgroundColor: ground }]}>
      <Image source={icon} style={styles.icon} />
    </View>
  </Touchable>
);

/** How far the touch area reaches beyond the disc. */
const REACH = scaleSize(20);

/**
 * The padding widens the touch area, and subtracting it from `left` and `top` keeps the disc in
 * place. With a reach of 20, the area starts at 24 - 20 = 4, the disc at 4 + 20 = 24, and the area
 * is 48 + 2 × 20 = 88 wide.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    left: scaleSize(24) - REACH,
    top: statusBarHeight + scaleSize(24) - REACH,
    padding: REACH,
  },
  disc: {
    width: scaleSize(48),
    height: scaleSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(24),
  },
  icon: { width: scaleSize(36), height: scaleSize(36) },
});
