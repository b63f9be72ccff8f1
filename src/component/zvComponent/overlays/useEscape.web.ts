import { useEffect, useEffectEvent } from 'react';

/** One function per open layer, in the order of opening. */
const closers: (() => void)[] = [];

const listen = (event: KeyboardEvent) => {
  // While an input method is composing, Escape belongs to it.
  if (event.key === 'Escape' && !event.isComposing) closers.at(-1)?.();
};
// In the capture phase, as text fields stop key events.
addEventListener('keydown', listen, true);

/** Escape closes the top layer, like a tap outside it. If that layer has no `close`, nothing closes. */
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
