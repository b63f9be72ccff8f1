import { Animated } from 'react-native';

const scrolled = new Animated.Value(0);

/** `scrolled` stays 0, because browsers have no native animations. */
export const useScrolled = () => ({ scrolled, follow: undefined });
