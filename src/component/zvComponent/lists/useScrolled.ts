import { useEffect, useRef } from 'react';
import { Animated, type LayoutChangeEvent, useAnimatedValue } from 'react-native';

/** How far a scroll view is scrolled. What it moves follows at once, also while the script is busy. */
export function useScrolled() {
  const scrolled = useAnimatedValue(0);
  const stop = useRef<() => void>(undefined);
  useEffect(() => () => stop.current?.(), []);

  /** Runs when the scroll view is laid out. */
  const follow = ({ currentTarget }: LayoutChangeEvent) => {
    stop.current?.();
    const values = [{ nativeEvent: { contentOffset: { y: scrolled } } }];
    stop.current = Animated.attachNativeEvent(currentTarget, 'onScroll', values, null).detach;
  };
  return { scrolled, follow };
}
