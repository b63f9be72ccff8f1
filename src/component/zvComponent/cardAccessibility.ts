import type { ViewProps } from 'react-native';

interface CardAccessibility {
  /** Props of the tappable card. */
  card?: { accessible: boolean };
  /** Props of the view around the card's title. */
  title?: Pick<ViewProps, 'accessible' | 'accessibilityRole'>;
  /** Props of a selectable card's checkbox. */
  tick?: { tabIndex: 0 };
}

/** Lets screen readers reach a tappable card and the buttons inside it. Android needs no props for that. */
export const cardAccessibility: CardAccessibility = {};
