/*
 * Stacks the disc with the prizes, a fixed frame picture, the ring of bulbs and the start button.
 * Later siblings lie on top, so their order matters. Only the disc gets the animated style from
 * useDraw; the other layers stay still while it turns.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import type { useDraw } from './useDraw';
import { WheelLightRing } from './WheelLightRing';
import { wheelPicture } from './wheelPicture';

/**
 * The props are typed as the result of useDraw, so a change in that hook shows up here as a type
 * error. While the pace is anything but idle, the button is disabled and a second tap can't call
 * draw.
 */
export function Wheel({ pace, style, draw, prizes }: ReturnType<typeof useDraw>) {
  return (
    <View style={styles.frame}>
      {prizes.length > 0 && (
        <Animated.View style={[styles.disc, style]}>
          <Image source={wheelPicture(prizes)} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      <Image source={AppImages.luckWheelWrap} style={styles.wrap} />
      <WheelLightRing pace={pace} radius={scaleSize(266)} />
      <Touchable
        disabled={pace !== 'idle'}
        onPress={draw}
        accessibilityRole="button"
        accessibilityLabel="抽奖"
        style={styles.button}
      >
        <Image source={AppImages.luckWheelGoIcon} style={StyleSheet.absoluteFill} />
      </Touchable>
    </View>
  );
}

/**
 * The frame centers the disc although it is absolute, which leaves a rim of (570 - 490) / 2 = 40
 * units on each side. The wrap covers the whole frame and therefore lets touches through.
 */
const styles = StyleSheet.create({
  frame: { width: scaleSize(570), height: scaleSize(570), alignItems: 'center', justifyContent: 'center' },
  disc: { position: 'absolute', width: scaleSize(490), height: scaleSize(490) },
  wrap: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  button: { width: scaleSize(190), height: scaleSize(190) },
});
