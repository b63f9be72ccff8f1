/** VoiceOver reaches nothing inside a control. So the card steps back, and its title opens it. */
export const cardAccess = { card: { accessible: false }, title: { accessibilityRole: 'button' } } as const;
