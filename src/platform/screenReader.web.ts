/**
 * Browsers don't need these functions: they announce messages by role, and overlays take the focus and make
 * the rest `inert`.
 */
export const readOut = () => undefined;
export const readFrom = () => undefined;
export const hiddenFromScreenReader = () => undefined;
