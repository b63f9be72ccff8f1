import { useEffect, useEffectEvent } from 'react';

/** The layer that opened last stands last. */
const closers: (() => void)[] = [];

const listen = (event: KeyboardEvent) => {
  // To an input method the key means something else.
  if (event.key === 'Escape' && !event.isComposing) closers.at(-1)?.();
};
// On its way down: text fields keep their keys to themselves.
addEventListener('keydown', listen, true);

/** The key does what a tap outside the layer does. Without `close` it does nothing, to the layers below neither. */
export function useEscape(close: (() => void) | undefined, isOpen: boolean) {
  const onEscape = useEffectEvent(() => close?.());
  useEffect(() => {
    if (!isOpen) return;
    const closer = () => onEscape();
    closers.push(closer);
    return () => {
      closers.splice(closers.indexOf(closer), 1);
    };
  }, [isOpen]);
}
