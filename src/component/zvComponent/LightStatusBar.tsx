import { useEffect, useSyncExternalStore } from 'react';
import { StatusBar } from 'react-native';
import { useIsVisible } from './overlays/useIsVisible';

let shown = 0;
const subscribers = new Set<() => void>();

function count(step: number) {
  shown += step;
  for (const notify of subscribers) notify();
}

function subscribe(notify: () => void) {
  subscribers.add(notify);
  return () => subscribers.delete(notify);
}

/** A white clock above a dark page or layer, while that is in sight. */
export function LightStatusBar() {
  const isVisible = useIsVisible();
  useEffect(() => {
    if (!isVisible) return;
    count(1);
    return () => count(-1);
  }, [isVisible]);
  return isVisible && <StatusBar barStyle="light-content" />;
}

/** iPhones ask the open page's native screen, whatever `StatusBar` says. */
export const useLightStatusBar = () => useSyncExternalStore(subscribe, () => shown > 0);
