let count = 0;

/** Counts the taps that submitted nothing: the same button may be tapped again at once. */
export const throttleResets = {
  count: () => count,
  note() {
    count += 1;
  },
};
