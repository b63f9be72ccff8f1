/** Phones run the app with an engine of its own, which has all that it calls. */
export const addPolyfills = () => undefined;
