import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { VisibilityContext } from '@/core/visibility';

/** Whether the user sees the place in which a layer was opened. */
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
