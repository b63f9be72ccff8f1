/**
 * Not needed in browsers: they announce messages by their role, and overlays move the focus and make `inert`
 * what they cover.
 */
export const readOut = () => undefined;
export const readFrom = () => undefined;
export const hiddenFromScreenReader = () => undefined;
