/** From now on every error that no code catches goes to `handler`. */
export const onUncaughtError = (handler: (error: unknown) => void) => ErrorUtils.setGlobalHandler(handler);
