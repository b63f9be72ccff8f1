export const onUncaughtError = (handler: (error: unknown) => void) =>
  addEventListener('error', ({ error }) => {
    // The browser's own warnings have no error.
    if (error) handler(error);
  });

export const reportError = (error: unknown) => globalThis.reportError(error);
