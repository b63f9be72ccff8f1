import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, Platform, type ViewInstance } from 'react-native';

const isIos = Platform.OS === 'ios';

/** The part of a view, from its lower edge, over which the keyboard lies. */
export function useCoveredHeight(area: RefObject<ViewInstance | null>) {
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    const follow = (event: KeyboardEvent) => {
      // With cross-fading transitions, an iPhone says of a keyboard that has left that it begins at the top.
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
