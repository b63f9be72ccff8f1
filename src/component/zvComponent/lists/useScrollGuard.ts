import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';
import { NavigationService } from '@/core/NavigationService';

/**
 * For whatever scrolls up and down: the tap that stops it opens nothing. Taps count at once where it was put in place
 * without the user, and on a page that has opened above it.
 */
export function useScrollGuard() {
  const navigation = useContext(NavigationContext);
  const offset = useRef(0);
  return {
    /** Has `put` move the list to the top, unless it is there. That doesn't count as a scroll of the user's. */
    toTop(put: () => void) {
      if (offset.current <= 0) return;
      offset.current = 0;
      put();
    },
    onScrolled(place: number) {
      // An iPhone makes room above the rows to show that they are loaded again.
      const to = Math.max(0, place);
      const hasMoved = to !== offset.current;
      offset.current = to;
      if (hasMoved && navigation?.isFocused() !== false) NavigationService.changeDisablePushAction();
    },
  };
}
