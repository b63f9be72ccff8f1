import { AccessibilityInfo, type TextInstance } from 'react-native';

/** Makes the screen reader say `text` after what it is reading. */
export const readOut = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Moves the screen reader to `text`, from where it reads on. */
export const readFrom = (text: TextInstance) => AccessibilityInfo.sendAccessibilityEvent(text, 'focus');

/** Props that hide a view from screen readers while an overlay covers it. */
export const hiddenFromScreenReader = (isCovered: boolean) =>
  ({
    accessibilityElementsHidden: isCovered,
    importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
    // Without this, the content flickers on Android when an overlay first covers it.
    collapsable: false,
  }) as const;
