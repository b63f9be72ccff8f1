import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusedBefore, focusOnce, giveFocusBack, isFocusFree } from './browserFocus';

const DIALOGS = '[role=dialog], [role=alertdialog]';

/** For each covered element, the number of open layers that cover it. */
const covers = new Map<HTMLElement, number>();

function count(element: HTMLElement, change: 1 | -1) {
  const next = (covers.get(element) ?? 0) + change;
  if (next > 0) covers.set(element, next);
  else covers.delete(element);
  element.inert = next > 0;
}

const heightInStack = (element: Element) => Number(getComputedStyle(element).zIndex) || 0;

/** Everything in `element` except `part`. */
const around = (element: HTMLElement, part: Element | null | undefined): HTMLElement[] => {
  if (element === part) return [];
  if (!part || !element.contains(part)) return [element];
  return ([...element.children] as HTMLElement[]).flatMap((child) => around(child, part));
};

/** Returns what the layer covers, except the toolbar that opens and closes the layer. */
function coveredBy(layer: HTMLElement, opener: Element | null) {
  const bar = layer.matches(DIALOGS) ? opener?.closest('[role=toolbar]') : undefined;
  const siblings = [...(layer.parentElement?.children ?? [])] as HTMLElement[];
  const index = siblings.indexOf(layer);
  const height = heightInStack(layer);
  const { top } = layer.getBoundingClientRect();
  const covered = siblings.filter((sibling, other) => {
    const otherHeight = heightInStack(sibling);
    const isUnder = otherHeight < height || (otherHeight === height && other < index);
    return isUnder && sibling.getBoundingClientRect().bottom > top;
  });
  return covered.flatMap((element) => around(element, bar));
}

/** Focuses the layer's dialog, so that screen readers read its name. */
function enter(layer: HTMLElement) {
  const dialog = layer.matches(DIALOGS) ? layer : layer.querySelector<HTMLElement>(DIALOGS);
  if (!dialog) return;
  const title = dialog.querySelector('h1') ?? dialog.querySelector('[dir=auto]');
  dialog.ariaLabel ||= title?.textContent ?? null;
  const { activeElement } = document;
  if (layer.contains(activeElement)) return;
  // A search field keeps the focus while its suggestions are open.
  if (activeElement?.matches('input') && !activeElement.closest('[inert]')) return;
  focusOnce(dialog);
}

function leave(layer: HTMLElement, before: Element | null) {
  if (isFocusFree() || layer.contains(document.activeElement)) giveFocusBack(before);
}

/**
 * Moves the focus into an open layer, makes what it covers inert, and returns the focus on closing. The ref
 * belongs on the layer or inside its dialog.
 */
export function useLayerFocus(isOpen: boolean) {
  const ref = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    const layer = element?.closest<HTMLElement>(DIALOGS) ?? element;
    if (!isOpen || !layer) return;
    // A field of the layer may already have the focus.
    const before = layer.contains(document.activeElement) ? focusedBefore() : document.activeElement;
    const covered = coveredBy(layer, before);
    for (const element of covered) count(element, 1);
    enter(layer);
    return () => {
      for (const element of covered) count(element, -1);
      leave(layer, before);
      // React may still move the focus back into the closing layer.
      queueMicrotask(() => layer.contains(document.activeElement) && leave(layer, before));
    };
  }, [isOpen]);
  return ref;
}
