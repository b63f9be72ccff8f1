/** On phones nothing is controlled by keys. */
export const onKeyDown = (_handler: (key: string) => void) => () => undefined;
