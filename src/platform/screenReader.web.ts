/** Browsers tell by themselves what has the role of a message, and the layers move the focus and make inert what they cover. */
export const readOut = () => undefined;
export const readFrom = () => undefined;
export const passedOver = () => undefined;
