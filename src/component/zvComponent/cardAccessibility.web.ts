/** A button can't contain buttons, so the keyboard and screen readers open the card through its title. */
export const cardAccessibility = {
  card: { tabIndex: -1 },
  title: { accessibilityRole: 'button' },
  tick: { tabIndex: 0 },
} as const;
