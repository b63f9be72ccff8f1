export const onUncaughtError = (handler: (error: unknown) => void) => ErrorUtils.setGlobalHandler(handler);

/** Reports a caught error as if it were uncaught. */
export const reportError = (error: unknown) => ErrorUtils.getGlobalHandler()(error, false);
