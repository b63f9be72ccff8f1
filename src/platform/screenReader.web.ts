/**
 * Not needed in browsers, which announce messages by role. There, overlays take the focus and make the rest
 * `inert`.
 */
export const readOut = () => undefined;
export const readFrom = () => undefined;
export const hiddenFromScreenReader = () => undefined;
