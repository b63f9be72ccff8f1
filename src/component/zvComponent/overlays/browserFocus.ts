/** Whether the user moves between controls by keyboard. Typing into a field doesn't count. */
let isTabbing = false;
addEventListener('keydown', ({ key }) => (isTabbing ||= key === 'Tab'), true);
addEventListener('pointerdown', () => (isTabbing = false), true);

let left: EventTarget | null = null;
addEventListener('focusin', ({ relatedTarget }) => (left = relatedTarget), true);

/** Returns the element that had the focus before the current one. */
export const focusedBefore = () => left as Element | null;

/** Skips text fields unless the user moves with the Tab key: on phones, focusing one opens the keyboard. */
export function giveFocusBack(element: Element | null) {
  if (!(element instanceof HTMLElement)) return;
  if (isTabbing || !element.matches('input, textarea'))
    element.focus({ preventScroll: true, focusVisible: isTabbing });
}

/** Focuses an element that isn't a control, so that screen readers read it. */
export function focusOnce(element: HTMLElement) {
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}

export function isFocusFree() {
  const { activeElement } = document;
  return (
    !activeElement ||
    activeElement === document.body ||
    !activeElement.checkVisibility({ visibilityProperty: true })
  );
}
