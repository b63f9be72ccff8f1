/** Phones need none: the JavaScript engine in the app has all functions that the app uses. */
export const addPolyfills = () => undefined;
