import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { currentPage } from '@/core/currentPage';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import { vainTaps } from '@/core/vainTaps';
import { Touchable, type TouchableProps } from './Touchable';

export interface PressableThrottleProps extends TouchableProps {
  throttleTime?: number | null;
}

const situation = () => ({
  page: currentPage(),
  pages: navigationRef.current?.getRootState(),
  inVain: NavigationService.refusals() + vainTaps.count(),
});

/**
 * Passes on the first press of each window and drops the others. A press that did nothing starts no window: a list was
 * still scrolling, so that no page has opened, nothing was submitted, or the handler answers `false`. The window ends
 * when the user comes back from another page.
 */
export function PressableThrottle({ onPress, throttleTime, ...others }: PressableThrottleProps) {
  const lastPassed = useRef({ time: Number.NEGATIVE_INFINITY, ...situation() });
  const press = (event: GestureResponderEvent) => {
    const now = { time: Date.now(), ...situation() };
    const { time, page, pages, inVain } = lastPassed.current;
    const elapsed = now.time - time;
    const isOver = now.inVain !== inVain || (now.page === page && now.pages !== pages);
    // A clock that was set back must not lock the control.
    if (elapsed >= 0 && elapsed < (throttleTime ?? 3000) && !isOver) return;
    const hasBegun: unknown = onPress?.(event);
    if (hasBegun !== false) lastPassed.current = now;
  };
  return <Touchable accessibilityRole="button" {...others} onPress={press} />;
}
