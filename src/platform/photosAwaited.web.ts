/** A browser's page stays while a file is chosen. */
export const photosAwaited = { isSet: () => false, clear: () => undefined };
