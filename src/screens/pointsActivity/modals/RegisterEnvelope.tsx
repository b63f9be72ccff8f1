/*
 * Provides the two stages of a red envelope: a closed one that rocks, and an open one that springs
 * to full size and lists the cash and the points. Nothing here links the two; a tap on the seal
 * closes PointsModal and calls onOpen, and the caller decides what follows. In both, an effect
 * starts an animation on a shared value and an animated style reads it, so the frames need no
 * React render.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { RegisterReward } from '@/data/pointsActivity/types';
import { Image } from '@/platform/Image';
import { priceToFixedAndThousandCut } from '@/utils/format';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { PointsModal } from './PointsModal';

/**
 * One swing from side to side takes 700 ms. The sine easing slows down at both ends, which softens
 * the change of direction.
 */
const SWAY = { duration: 700, easing: Easing.inOut(Easing.sin) };

/** A red envelope that sways until the user opens it. */
export function ClosedEnvelope({ onOpen }: { onOpen: () => void }) {
  // If the device asks for reduced motion, the angle stays at 0 and the GIF on the seal doesn't
  // start by itself.
  const isStill = useReducedMotion();
  const angle = useSharedValue(0);
  useEffect(() => {
    // The first leg goes from 0 to 2 degrees, the second from 2 to -2, and the count of -1 repeats
    // this without end.
    if (!isStill) angle.set(withRepeat(withSequence(withTiming(2, SWAY), withTiming(-2, SWAY)), -1, true));
  }, [angle, isStill]);
  const sway = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={[styles.envelope, sway]}>
      <Image
        source={AppImages.registerRedPacketMoneyClose}
        style={StyleSheet.absoluteFill}
        contentFit="fill"
      />
      <Touchable
        accessibilityRole="button"
        accessibilityLabel="打开红包"
        style={styles.seal}
        onPress={() => {
          // Hiding has to come first: PointsModal shows one content at a time, so if onOpen shows
          // something there, a later hide would close that instead.
          PointsModal.hide();
          onOpen();
        }}
      >
        <Image
          source={AppImages.registerRedPacketOpenGif}
          style={StyleSheet.absoluteFill}
          autoplay={!isStill}
        />
      </Touchable>
    </Animated.View>
  );
}

/**
 * Starts at 70% of its size and grows once mounted. Missing points count as 0 and appear as
 * "+0积分".
 */
export function OpenEnvelope({ money, integral }: RegisterReward) {
  const size = useSharedValue(0.7);
  useEffect(() => {
    // The damping is well below the critical value for this stiffness (about 25 at a mass of 1),
    // so the scale overshoots 1 a little before it settles.
    size.set(withSpring(1, { damping: 12, stiffness: 160 }));
  }, [size]);
  const burst = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));
  return (
    <Animated.View style={[styles.envelope, burst]}>
      <Image
        source={AppImages.registerRedPacketMoneyOpen}
        style={StyleSheet.absoluteFill}
        contentFit="fill"
      />
      <Gain title="现金红包" text={`${priceToFixedAndThousandCut(money)}元`} />
      <Gain title="惊喜积分" text={`+${integral ?? 0}积分`} />
    </Animated.View>
  );
}

/**
 * A long amount shrinks to fit on its one line instead of being cut off.
 */
const Gain = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.gain}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.amount} numberOfLines={1} adjustsFontSizeToFit>
      {text}
    </Text>
  </View>
);

/**
 * Already scaled, so the styles use it as it is. Subtracting half of it puts the seal's center 400
 * units below the envelope's top: the seal begins at 400 - 95 = 305.
 */
const SEAL = scaleSize(190);

const styles = StyleSheet.create({
  envelope: {
    width: scaleSize(560),
    height: scaleSize(720),
    alignItems: 'center',
    paddingTop: scaleSize(50),
  },
  seal: { position: 'absolute', top: scaleSize(400) - SEAL / 2, width: SEAL, height: SEAL },
  gain: {
    width: scaleSize(400),
    height: scaleSize(200),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#A8530B' },
  amount: { fontSize: setSpText(60), fontWeight: 'bold', color: '#E1301E' },
});
