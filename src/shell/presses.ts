/** Does nothing on phones: only browsers need help to press some controls. */
export const watchPresses = () => undefined;
