import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import { currentRouteKey } from '@/core/openPages';
import { throttleResets } from '@/core/throttleResets';
import { Touchable, type TouchableProps } from './Touchable';

export interface PressableThrottleProps extends TouchableProps {
  throttleTime?: number | null;
}

const notePress = () => ({
  time: Date.now(),
  page: currentRouteKey(),
  pages: navigationRef.current?.getRootState(),
  inVain: NavigationService.refusals() + throttleResets.count(),
});

type Press = ReturnType<typeof notePress>;

function isWithinWindow(now: Press, last: Press, length: number) {
  const elapsed = now.time - last.time;
  // A clock that was set back must not lock the control.
  if (elapsed < 0 || elapsed >= length) return false;
  const isBack = now.page === last.page && now.pages !== last.pages;
  return !isBack && now.inVain === last.inVain;
}

/**
 * After a press, ignores further ones for `throttleTime` milliseconds, by default 3000. The pause ends early
 * if the handler returned `false`, if opening a page or submitting failed, when a modal layer closes, or when
 * the user returns from another page.
 */
export function PressableThrottle({ onPress, throttleTime, ...others }: PressableThrottleProps) {
  const lastPassed = useRef<Press>(undefined);
  const press = (event: GestureResponderEvent) => {
    const now = notePress();
    if (lastPassed.current && isWithinWindow(now, lastPassed.current, throttleTime ?? 3000)) return;
    const hasBegun: unknown = onPress?.(event);
    if (hasBegun !== false) lastPassed.current = now;
  };
  return <Touchable accessibilityRole="button" {...others} onPress={press} />;
}
