/** Phones have no arrow keys. */
export const onKeyDown = (_handler: (key: string) => void) => () => undefined;
