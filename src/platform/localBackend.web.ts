/** The local backend also serves the page. */
export const localBackend = () => globalThis.location?.origin ?? 'http://localhost:8080';
