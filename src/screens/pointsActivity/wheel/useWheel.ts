import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { pause } from '@/utils/pause';
import { braking, SPEED } from './geometry';

/** Longer than a response may take. */
const ENDLESS_MS = 30_000;
const SHORTEST_MS = 3000;
const TIME_TO_SEE_MS = 300;
const HOME_MS = 1200;

/** Animates the wheel. With reduced motion, it jumps to its final position. */
export function useWheel() {
  const angle = useSharedValue(0);
  const isStill = useReducedMotion();
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return {
    style,
    /** Starts the wheel. Resolves after `SHORTEST_MS`, so that a fast response doesn't stop it at once. */
    async spin() {
      if (isStill) return;
      const end = angle.get() + ENDLESS_MS * SPEED;
      angle.set(withTiming(end, { duration: ENDLESS_MS, easing: Easing.linear }));
      await pause(SHORTEST_MS);
    },
    /** Stops the wheel with the prize `place` at the top. */
    async restOn(place: number, places: number) {
      const { end, duration } = braking(angle.get(), place, places);
      if (isStill) return angle.set(end);
      angle.set(withTiming(end, { duration, easing: Easing.out(Easing.sin) }));
      await pause(duration + TIME_TO_SEE_MS);
    },
    /** Stops the wheel between two prizes, after a failed request or if the prize isn't on the wheel. */
    async stop(places: number) {
      const end = Math.ceil(angle.get() / 360) * 360 + 180 / places;
      if (isStill) return angle.set(end);
      angle.set(withTiming(end, { duration: HOME_MS, easing: Easing.out(Easing.sin) }));
      await pause(HOME_MS);
    },
  };
}
