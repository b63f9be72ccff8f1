import { AccessibilityInfo, type TextInstance } from 'react-native';

/** After whatever it is just saying. */
export const readOut = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** It goes on from there. */
export const readFrom = (text: TextInstance) => AccessibilityInfo.sendAccessibilityEvent(text, 'focus');

/** For what lies under a layer: its user is not to get there. */
export const passedOver = (isCovered: boolean) =>
  ({
    accessibilityElementsHidden: isCovered,
    importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
    // Else the phone would make the view only while it is covered, and take all that is in it out for a moment.
    collapsable: false,
  }) as const;
