import type { ViewProps } from 'react-native';

interface CardAccessibility {
  /** For the tappable card itself. */
  card?: { accessible: boolean };
  /** For the view around the title. */
  title?: Pick<ViewProps, 'accessible' | 'accessibilityRole'>;
  /** For the checkbox of a selectable card. */
  tick?: { tabIndex: 0 };
}

/** Lets screen readers reach a tappable card and the buttons inside it. Android needs no props for that. */
export const cardAccessibility: CardAccessibility = {};
