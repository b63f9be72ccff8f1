import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';
import { NavigationService } from '@/core/NavigationService';

/**
 * Keeps the tap that stops a scrolling view from opening anything. Taps aren't blocked after `toTop`, nor on
 * a page opened above.
 */
export function useScrollGuard() {
  const navigation = useContext(NavigationContext);
  const offset = useRef(0);
  return {
    /** Lets `put` move the list to the top, unless it is there already. This doesn't block taps. */
    toTop(put: () => void) {
      if (offset.current <= 0) return;
      offset.current = 0;
      put();
    },
    onScrolled(place: number) {
      // iPhones scroll to a negative offset to show the refresh indicator.
      const to = Math.max(0, place);
      const hasMoved = to !== offset.current;
      offset.current = to;
      if (hasMoved && navigation?.isFocused() !== false) NavigationService.changeDisablePushAction();
    },
  };
}
