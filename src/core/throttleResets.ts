let count = 0;

/** Counts the taps that have submitted nothing in the end: the user may tap the same button again at once. */
export const throttleResets = {
  count: () => count,
  note() {
    count += 1;
  },
};
