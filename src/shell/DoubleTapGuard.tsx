import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { currentPage } from '@/core/currentPage';

interface Tap {
  x: number;
  y: number;
  time: number;
  page: string | undefined;
}

const DOUBLE_TAP_MS = 300;
const FINGER = 40;

/** The second tap of a double tap does nothing on the page that the first one has led to. */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  const last = useRef<Tap>(undefined);
  return (
    <View
      style={styles.pages}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX: x, pageY: y } }) => {
        const first = last.current;
        const tap = { x, y, time: Date.now(), page: currentPage() };
        last.current = tap;
        return (
          !!first &&
          tap.page !== first.page &&
          tap.time - first.time < DOUBLE_TAP_MS &&
          Math.hypot(x - first.x, y - first.y) < FINGER
        );
      }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
