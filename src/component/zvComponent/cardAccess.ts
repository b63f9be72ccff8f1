import type { AccessibilityRole } from 'react-native';

interface CardAccess {
  /** For the card that a tap opens. */
  card?: { accessible: boolean };
  /** For its title. */
  title?: { accessibilityRole: AccessibilityRole };
  /** For the tick of a card that a tap picks. */
  tick?: { tabIndex: 0 };
}

/** What screen readers find at a card that can be opened and has buttons of its own: here, each of them. */
export const cardAccess: CardAccess = {};
