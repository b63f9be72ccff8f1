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

/** Makes the status bar's text light while the page or layer around this component is visible. */
export function LightStatusBar() {
  const isVisible = useIsVisible();
  useEffect(() => {
    if (!isVisible) return;
    count(1);
    return () => count(-1);
  }, [isVisible]);
  return isVisible && <StatusBar barStyle="light-content" />;
}

/** Whether a `LightStatusBar` is visible. The navigator uses this on iPhones, which ignore `StatusBar`. */
export const useLightStatusBar = () => useSyncExternalStore(subscribe, () => shown > 0);
