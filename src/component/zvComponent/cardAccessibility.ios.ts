/**
 * VoiceOver can't reach buttons inside a button, so the title is the button that opens the card. The title
 * needs a view around it, because VoiceOver taps a text at its old position after scrolling.
 */
export const cardAccessibility = {
  card: { accessible: false },
  title: { accessible: true, accessibilityRole: 'button' },
} as const;
