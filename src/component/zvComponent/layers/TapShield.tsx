import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export const DOUBLE_TAP_MS = 300;

/** Lies over what has just come under the finger, so that the second tap of a double tap doesn't press it. */
export function TapShield({ duration = DOUBLE_TAP_MS }: { duration?: number }) {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  return isUp && <View style={StyleSheet.absoluteFill} collapsable={false} />;
}
