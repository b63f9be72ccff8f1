import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { NavigationService } from '@/core/NavigationService';
import { Touchable, type TouchableProps } from './Touchable';

export interface PressableThrottleProps extends TouchableProps {
  throttleTime?: number | null;
}

/**
 * Passes on the first press of each window and drops the others. A press that did nothing starts no window: a list was
 * still scrolling, so that no page has opened, or the handler answers `false`.
 */
export function PressableThrottle({ onPress, throttleTime, ...others }: PressableThrottleProps) {
  const lastPassed = useRef(Number.NEGATIVE_INFINITY);
  const press = (event: GestureResponderEvent) => {
    const now = Date.now();
    const elapsed = now - lastPassed.current;
    // A clock that was set back must not lock the control.
    if (elapsed >= 0 && elapsed < (throttleTime ?? 3000)) return;
    const refusals = NavigationService.refusals();
    const hasBegun: unknown = onPress?.(event);
    if (hasBegun !== false && refusals === NavigationService.refusals()) lastPassed.current = now;
  };
  return <Touchable accessibilityRole="button" {...others} onPress={press} />;
}
