/** Phones need none: the app's own JavaScript engine has all functions that it uses. */
export const addPolyfills = () => undefined;
