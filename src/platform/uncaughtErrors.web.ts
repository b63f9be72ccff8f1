export const onUncaughtError = (handler: (error: unknown) => void) =>
  addEventListener('error', ({ error }) => {
    // The browser's own notices come without one.
    if (error) handler(error);
  });

export const reportError = (error: unknown) => globalThis.reportError(error);
