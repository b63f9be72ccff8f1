/** Only browsers zoom whole pages. */
export const endBrowserZoom = () => undefined;
