/** Phones have no Escape key. */
export const useEscape = (_close: (() => void) | undefined, _isOpen: boolean) => undefined;
