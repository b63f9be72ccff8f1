/**
 * VoiceOver reaches nothing inside a control. So the card steps back, and its title opens it: a view, since a text keeps
 * the place where VoiceOver taps it, also when its list has scrolled.
 */
export const cardAccessibility = {
  card: { accessible: false },
  title: { accessible: true, accessibilityRole: 'button' },
} as const;
