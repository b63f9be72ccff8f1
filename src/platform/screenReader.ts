import { AccessibilityInfo, type TextInstance } from 'react-native';

/** Has the screen reader say a text after what it is just saying. */
export const readOut = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Moves the screen reader to that text, from which it reads on. */
export const readFrom = (text: TextInstance) => AccessibilityInfo.sendAccessibilityEvent(text, 'focus');

/** Hides a view from screen readers while a layer covers it. */
export const passedOver = (isCovered: boolean) =>
  ({
    accessibilityElementsHidden: isCovered,
    importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
    // Android makes no view of its own for a plain container until it is covered; its content would flicker then.
    collapsable: false,
  }) as const;
