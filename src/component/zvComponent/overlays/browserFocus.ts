/** The user goes from control to control by keyboard. Whoever only types into a field does not. */
let isTabbing = false;
addEventListener('keydown', ({ key }) => (isTabbing ||= key === 'Tab'), true);
addEventListener('pointerdown', () => (isTabbing = false), true);

let left: EventTarget | null = null;
addEventListener('focusin', ({ relatedTarget }) => (left = relatedTarget), true);

/** What had the focus before it went to where it is. */
export const focusedBefore = () => left as Element | null;

/** Focuses no text field for a user who taps: that would open the keyboard on his screen. */
export function giveFocusBack(element: Element | null) {
  if (!(element instanceof HTMLElement)) return;
  if (isTabbing || !element.matches('input, textarea'))
    element.focus({ preventScroll: true, focusVisible: isTabbing });
}

/** For what is read when it comes into sight, and is no control itself. */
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
