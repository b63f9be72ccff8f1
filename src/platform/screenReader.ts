import { AccessibilityInfo, type TextInstance } from 'react-native';

/** Makes the screen reader say a text after the current one. */
export const readOut = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Moves the screen reader to `text`, from where it reads on. */
export const readFrom = (text: TextInstance) => AccessibilityInfo.sendAccessibilityEvent(text, 'focus');

/** Hides a view from screen readers while an overlay covers it. */
export const hiddenFromScreenReader = (isCovered: boolean) =>
  ({
    accessibilityElementsHidden: isCovered,
    importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
    // Otherwise Android creates the container's native view only when it is covered, and its content
    // flickers.
    collapsable: false,
  }) as const;
