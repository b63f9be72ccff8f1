/*
 * Moves the browser's focus when a page comes to the front, since a stack of pages in one document
 * doesn't do so by itself. One effect notes the last focused element, the other uses it.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { focusOnce, giveFocusBack, isFocusFree } from '@/component/zvComponent/overlays/browserFocus';

/** Focuses the title of a page that opens, and restores the last focus on returning to a page. */
export function PageFocus({ children }: { children: ReactNode }) {
  const frame = useRef<HTMLDivElement>(null);
  const last = useRef<Element>(null);
  const isInFront = useIsFocused();
  useEffect(() => {
    const note = ({ target }: FocusEvent) => {
      last.current = target as Element;
    };
    const page = frame.current;
    page?.addEventListener('focusin', note);
    return () => page?.removeEventListener('focusin', note);
  }, []);
  useEffect(() => {
    if (!isInFront || !isFocusFree()) return;
    // The noted element may have been removed while another page was in front. Then the `h1` gets
    // the focus, or else the first child.
    if (last.current?.isConnected) return giveFocusBack(last.current);
    const start = frame.current?.querySelector<HTMLElement>('h1') ?? frame.current?.firstElementChild;
    if (start instanceof HTMLElement) focusOnce(start);
  }, [isInFront]);
  return (
    <div ref={frame} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
