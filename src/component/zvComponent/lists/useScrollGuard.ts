import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';
import { NavigationService } from '@/core/NavigationService';

/**
 * Blocks opening pages while a view scrolls and right after: a tap that stops the scrolling mustn't open one.
 * Scrolling by `toTop` or on a covered page blocks nothing.
 */
export function useScrollGuard() {
  const navigation = useContext(NavigationContext);
  const offset = useRef(0);
  return {
    /** Calls `put` to scroll the view to the top, unless it is there already. */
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
