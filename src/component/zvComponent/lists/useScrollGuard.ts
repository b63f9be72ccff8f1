import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';
import { NavigationService } from '@/core/NavigationService';

/**
 * Lets no page open while a view scrolls or right after: the tap that stops the scrolling must open nothing.
 * Scrolling by `toTop` or beneath another page doesn't count.
 */
export function useScrollGuard() {
  const navigation = useContext(NavigationContext);
  const offset = useRef(0);
  return {
    /** Runs `put`, which moves the list to the top, unless the list is there already. Blocks no taps. */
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
