import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, Platform, type ViewInstance } from 'react-native';

const isIos = Platform.OS === 'ios';

/** Returns how much of a view's bottom the keyboard covers, in points. */
export function useCoveredHeight(area: RefObject<ViewInstance | null>) {
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    const follow = (event: KeyboardEvent) => {
      // iPhones that prefer cross-fade transitions report a hidden keyboard at the top of the screen.
      if (event.endCoordinates.screenY === 0) return setCovered(0);
      const bottom = area.current?.getBoundingClientRect().bottom ?? 0;
      Keyboard.scheduleLayoutAnimation(event);
      setCovered(Math.max(0, bottom - event.endCoordinates.screenY));
    };
    const subscriptions = isIos
      ? [Keyboard.addListener('keyboardWillChangeFrame', follow)]
      : [
          Keyboard.addListener('keyboardDidShow', follow),
          Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
        ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [area]);
  return covered;
}
