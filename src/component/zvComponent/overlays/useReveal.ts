import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** Starts and ends slowly. */
const easing = (t: number) => 1 - Math.cos((Math.PI * t) / 2) ** 3;

/**
 * Animates `progress` to 1 on opening and to 0 on closing. After closing, `mounted` turns false and
 * `onClosed` runs.
 */
export function useReveal(open: boolean, onClosed?: () => void, duration = 300) {
  const [progress] = useState(() => new Animated.Value(0));
  const [mounted, setMounted] = useState(open);
  const closed = useEffectEvent(() => {
    if (!mounted) return;
    setMounted(false);
    onClosed?.();
  });

  useEffect(() => {
    if (open) setMounted(true);
    const animation = Animated.timing(progress, {
      toValue: open ? 1 : 0,
      duration,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start(({ finished }) => {
      if (finished && !open) closed();
    });
    return () => animation.stop();
  }, [open, progress, duration]);

  return { mounted, progress };
}
