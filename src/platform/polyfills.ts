/** Phones need none: the app brings its own engine, which has every function. */
export const addPolyfills = () => undefined;
