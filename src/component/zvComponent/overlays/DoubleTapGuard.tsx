import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export const DOUBLE_TAP_MS = 300;

interface DoubleTapGuardProps {
  duration?: number;
  /**
   * Limits the guard to the surroundings of this point. By default it covers the whole parent. `x` counts from
   * the parent's middle, which stays in place when the frame on computers gets wider.
   */
  finger?: { x: number; y: number };
}

/** Covers what has just appeared under the finger, so that a double tap's second tap doesn't press it. */
export function DoubleTapGuard({ duration = DOUBLE_TAP_MS, finger }: DoubleTapGuardProps) {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  const place = finger
    ? [styles.finger, { marginLeft: finger.x - FINGER, top: finger.y - FINGER }]
    : StyleSheet.absoluteFill;
  return isUp && <View {...keepFocusAndSelection} style={place} collapsable={false} />;
}

export const FINGER = 40;

/** Only browsers move the focus and select text on a press. */
const keepFocusAndSelection = { onMouseDown: (event: Event) => event.preventDefault() };

const styles = StyleSheet.create({
  finger: { position: 'absolute', left: '50%', width: 2 * FINGER, height: 2 * FINGER },
});
