/** Does nothing on phones: only browsers need help to press some controls with the space key. */
export const watchSpaceKey = () => undefined;
