/*
 * Combines the `InSight` context with the page's navigation focus, read as an external store, so
 * that the caller renders again when either changes.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { InSight } from '@/core/inFront';

/** Whether the user sees the place in which a layer was opened. */
export function usePlaceInFront() {
  const isPartShown = useContext(InSight);
  // Missing outside a navigator: then nothing is subscribed and the page counts as in front.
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
