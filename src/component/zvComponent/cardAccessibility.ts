import type { ViewProps } from 'react-native';

interface CardAccessibility {
  /** For the card that a tap opens. */
  card?: { accessible: boolean };
  /** For the view around its title. */
  title?: Pick<ViewProps, 'accessible' | 'accessibilityRole'>;
  /** For the tick of a card that a tap picks. */
  tick?: { tabIndex: 0 };
}

/** What screen readers find at a card that can be opened and has buttons of its own: here, each of them. */
export const cardAccessibility: CardAccessibility = {};
