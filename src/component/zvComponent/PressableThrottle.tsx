import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

export interface PressableThrottleProps extends TouchableProps {
  throttleTime?: number | null;
}

/**
 * Passes on the first press of each window and drops the others. A press that opened nothing, since a list was still
 * scrolling, starts no window: openers answer `false` then.
 */
export function PressableThrottle({ onPress, throttleTime, ...others }: PressableThrottleProps) {
  const lastPassed = useRef(Number.NEGATIVE_INFINITY);
  const press = (event: GestureResponderEvent) => {
    const now = Date.now();
    const elapsed = now - lastPassed.current;
    // A clock that was set back must not lock the control.
    if (elapsed >= 0 && elapsed < (throttleTime ?? 3000)) return;
    const hasOpened: unknown = onPress?.(event);
    if (hasOpened !== false) lastPassed.current = now;
  };
  return <Touchable accessibilityRole="button" {...others} onPress={press} />;
}
