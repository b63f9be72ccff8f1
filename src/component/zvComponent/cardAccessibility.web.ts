/** A button may hold no other buttons. So the keyboard and screen readers find the card's title, which opens it. */
export const cardAccessibility = {
  card: { tabIndex: -1 },
  title: { accessibilityRole: 'button' },
  tick: { tabIndex: 0 },
} as const;
