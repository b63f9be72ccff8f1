import { useEffect, useRef } from 'react';
import { Animated, type LayoutChangeEvent, useAnimatedValue } from 'react-native';

/** A scroll view's offset as a native animated value, which views follow even while JavaScript is busy. */
export function useScrolled() {
  const scrolled = useAnimatedValue(0);
  const stop = useRef<() => void>(undefined);
  useEffect(() => () => stop.current?.(), []);

  /** Pass this as a scroll view's `onLayout`. Then `scrolled` is the view's scroll offset. */
  const follow = ({ currentTarget }: LayoutChangeEvent) => {
    stop.current?.();
    const values = [{ nativeEvent: { contentOffset: { y: scrolled } } }];
    stop.current = Animated.attachNativeEvent(currentTarget, 'onScroll', values, null).detach;
  };
  return { scrolled, follow };
}
