/**
 * VoiceOver reaches no buttons inside a button, so the title opens the card, not the card itself. The title
 * needs a view: after scrolling, VoiceOver taps a text at its old position.
 */
export const cardAccessibility = {
  card: { accessible: false },
  title: { accessible: true, accessibilityRole: 'button' },
} as const;
