/** The local backend serves the page itself. */
export const localBackend = () => globalThis.location?.origin ?? 'http://localhost:8080';
