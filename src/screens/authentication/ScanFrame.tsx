/*
 * Draws a clear square with a moving line, surrounded by half-transparent shades and a hint below.
 * The square is left open by building the shade from four separate parts around it, as one full
 * layer would darken the code as well. It is for display only and lets touches through.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Shows where to hold the code. */
export const ScanFrame = () => (
  <View style={styles.window}>
    <View style={styles.shade} />
    <View style={styles.middle}>
      <View style={styles.shade} />
      <View style={styles.frame}>
        <Image source={AppImages.scanImageImage} style={StyleSheet.absoluteFill} />
        <ScanLine />
      </View>
      <View style={styles.shade} />
    </View>
    <View style={[styles.shade, styles.below]}>
      <Text style={styles.hint}>将二维码放入框内，即可自动扫描</Text>
    </View>
  </View>
);

function ScanLine() {
  // The lazy initial value keeps one animated value for all renders. `TOP` is declared further
  // down, but is set by the time a render reads it.
  const [offset] = useState(() => new Animated.Value(TOP));
  useEffect(() => {
    const moveTo = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      });
    // One round takes 3 seconds, 1.5 down and 1.5 back. Before scaling, the line is 16 high and
    // stops at 490, so it ends at 506, within the frame's 510.
    const animation = Animated.loop(Animated.sequence([moveTo(scaleSize(490)), moveTo(TOP)]));
    animation.start();
    return () => animation.stop();
  }, [offset]);
  return (
    <Animated.View style={{ transform: [{ translateY: offset }] }}>
      <Image source={AppImages.scanLineImage} style={styles.line} />
    </Animated.View>
  );
}

const TOP = -scaleSize(2);
const SIDE = scaleSize(510);

/**
 * The shades share the height that the square leaves, 1 to 1.4. Of 240 left over, 100 go above and
 * 140 below, so the square sits a little over the middle.
 */
const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  shade: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' },
  middle: { height: SIDE, flexDirection: 'row' },
  frame: { width: SIDE, height: SIDE, overflow: 'hidden' },
  line: { width: SIDE, height: scaleSize(16) },
  below: { flex: 1.4, alignItems: 'center' },
  hint: {
    marginTop: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
  },
});
