import { Animated } from 'react-native';

const scrolled = new Animated.Value(0);

/** In a browser nothing moves without the script. */
export const useScrolled = () => ({ scrolled, follow: undefined });
