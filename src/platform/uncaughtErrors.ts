/** From now on every error that no code catches goes to `handler`. */
export const onUncaughtError = (handler: (error: unknown) => void) => ErrorUtils.setGlobalHandler(handler);

/** Tells of an error that was caught as if it had not been. */
export const reportError = (error: unknown) => ErrorUtils.getGlobalHandler()(error, false);
