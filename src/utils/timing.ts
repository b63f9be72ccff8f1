let pending: ReturnType<typeof setTimeout> | undefined;

/**
 * Runs the work once calls have stopped for the delay. The whole app shares one timer, so a call
 * from anywhere drops work that still waits: fit for searches, not for actions that must happen.
 */
export const debounce = (work?: (() => void) | null, delay = 500): void => {
  clearTimeout(pending);
  pending = setTimeout(() => work?.(), delay);
};
