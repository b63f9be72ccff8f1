let count = 0;

/** Counts events after which a button may be tapped again at once, such as a tap that submitted nothing. */
export const throttleResets = {
  count: () => count,
  note() {
    count += 1;
  },
};
