import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { VisibilityContext } from '@/core/visibility';

/** Whether the page and tab around this component are visible. */
export function useIsVisible() {
  const isPartShown = useContext(VisibilityContext);
  const navigation = useContext(NavigationContext);
  const isPageInFront = useSyncExternalStore(
    (notify) => {
      const stops = [navigation?.addListener('focus', notify), navigation?.addListener('blur', notify)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => navigation?.isFocused() ?? true,
  );
  return isPartShown && isPageInFront;
}
