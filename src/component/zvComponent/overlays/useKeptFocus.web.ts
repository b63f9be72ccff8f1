import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { isFocusFree } from './browserFocus';

const nameOf = (element: Element) => element.ariaLabel?.trim() || element.textContent?.trim() || '';

/**
 * When the focused control is removed from the ref's view, focuses the first one whose name begins with the same
 * text, or else the first of all.
 */
export function useKeptFocus() {
  const ref = useRef<ViewInstance>(null);
  useEffect(() => {
    const view = ref.current as unknown as HTMLElement;
    let focused: Element | null = null;
    const follow = ({ target }: FocusEvent) => {
      focused = target as Element;
    };
    view.addEventListener('focusin', follow);
    const watch = new MutationObserver(() => {
      if (!focused || focused.isConnected) return;
      const name = nameOf(focused);
      focused = null;
      if (!isFocusFree()) return;
      const controls = [...view.querySelectorAll<HTMLElement>('button, [tabindex="0"]')];
      const next = controls.find((control) => nameOf(control).startsWith(name)) ?? controls[0];
      next?.focus({ preventScroll: true });
    });
    watch.observe(view, { childList: true, subtree: true });
    return () => {
      view.removeEventListener('focusin', follow);
      watch.disconnect();
    };
  }, []);
  return ref;
}
