import { Animated } from 'react-native';

const scrolled = new Animated.Value(0);

/** Stays 0: browsers have no native animations. */
export const useScrolled = () => ({ scrolled, follow: undefined });
