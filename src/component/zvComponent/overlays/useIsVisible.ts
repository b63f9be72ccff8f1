import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { VisibilityContext } from '@/core/visibility';

/** Whether the page around this component is in front. Always true outside a page. */
export function useIsPageInFront() {
  const navigation = useContext(NavigationContext);
  return useSyncExternalStore(
    (notify) => {
      const stops = [navigation?.addListener('focus', notify), navigation?.addListener('blur', notify)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => navigation?.isFocused() ?? true,
  );
}

/** Whether the page and tab around this component are visible. */
export function useIsVisible() {
  const isPartShown = useContext(VisibilityContext);
  return useIsPageInFront() && isPartShown;
}
