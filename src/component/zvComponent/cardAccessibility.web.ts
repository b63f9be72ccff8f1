/** A button can't contain buttons. So the keyboard and screen readers use the card's title to open it. */
export const cardAccessibility = {
  card: { tabIndex: -1 },
  title: { accessibilityRole: 'button' },
  tick: { tabIndex: 0 },
} as const;
