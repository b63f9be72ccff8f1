/** Phones have their own ways to press what a screen reader stands on. */
export const watchSpaceKey = () => undefined;
