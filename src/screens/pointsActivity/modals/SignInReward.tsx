/*
 * Shows the points gained by a sign-in in front of a picture that turns without end, with a button
 * that closes PointsModal. The result is a fragment, so the modal's frame lays out the card and
 * the button directly, one below the other.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { FestiveButton } from './FestiveButton';
import { PointsModal } from './PointsModal';

/**
 * The easing is linear because any other would change the speed within each round and make the
 * seam between rounds visible.
 */
const TURN = { duration: 4000, easing: Easing.linear };

export function SignInReward({ point }: { point: number }) {
  const angle = useSharedValue(0);
  useEffect(() => {
    // Each round starts again at 0 degrees, which looks the same as 360, so the restart shows no
    // jump.
    angle.set(withRepeat(withTiming(360, TURN), -1));
  }, [angle]);
  const glow = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return (
    <>
      <View style={styles.card}>
        <Image source={AppImages.pointsModalWrap} style={StyleSheet.absoluteFill} contentFit="fill" />
        <Animated.View style={[styles.glow, glow]}>
          <Image source={AppImages.pointsModalAnimate} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <Text style={styles.points}>{`+${point} 积分`}</Text>
      </View>
      <FestiveButton text="确认" style={styles.button} onPress={PointsModal.hide} />
    </>
  );
}

/**
 * The middle of the glow lies at 130 + 200 = 330 units, and so does the middle of the text line,
 * at 285 + 90 / 2, as long as both scaling functions use the same factor.
 */
const styles = StyleSheet.create({
  card: { width: scaleSize(580), height: scaleSize(640), alignItems: 'center' },
  glow: { position: 'absolute', top: scaleSize(130), width: scaleSize(400), height: scaleSize(400) },
  points: {
    marginTop: scaleSize(285),
    fontSize: setSpText(52),
    lineHeight: setSpText(90),
    fontWeight: 'bold',
    color: '#E8430F',
  },
  button: { marginTop: scaleSize(32) },
});
