import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { currentPage } from '@/core/currentPage';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import { Touchable, type TouchableProps } from './Touchable';

export interface PressableThrottleProps extends TouchableProps {
  throttleTime?: number | null;
}

const place = () => ({ page: currentPage(), pages: navigationRef.current?.getRootState() });

/**
 * Passes on the first press of each window and drops the others. A press that did nothing starts no window: a list was
 * still scrolling, so that no page has opened, or the handler answers `false`. The window ends when the user comes back
 * from another page.
 */
export function PressableThrottle({ onPress, throttleTime, ...others }: PressableThrottleProps) {
  const lastPassed = useRef({ time: Number.NEGATIVE_INFINITY, ...place() });
  const press = (event: GestureResponderEvent) => {
    const now = { time: Date.now(), ...place() };
    const { time, page, pages } = lastPassed.current;
    const elapsed = now.time - time;
    const isBack = now.page === page && now.pages !== pages;
    // A clock that was set back must not lock the control.
    if (elapsed >= 0 && elapsed < (throttleTime ?? 3000) && !isBack) return;
    const refusals = NavigationService.refusals();
    const hasBegun: unknown = onPress?.(event);
    if (hasBegun !== false && refusals === NavigationService.refusals()) lastPassed.current = now;
  };
  return <Touchable accessibilityRole="button" {...others} onPress={press} />;
}
