/** On phones, screen readers press the focused control themselves. */
export const watchSpaceKey = () => undefined;
