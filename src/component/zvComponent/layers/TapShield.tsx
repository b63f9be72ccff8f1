import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP_MS = 300;

/** Lies over what has just opened, so that the second tap of a double tap doesn't answer it. */
export function TapShield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={StyleSheet.absoluteFill} collapsable={false} />;
}
