/** Phones have no such key. */
export const useEscape = (_close: (() => void) | undefined, _isOpen: boolean) => undefined;
