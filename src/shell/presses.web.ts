import { FINGER } from '@/component/zvComponent/overlays/DoubleTapGuard';

const PRESSED_BY_SPACE = '[role=checkbox], [role=radio], [role=switch], [role=tab]';

export function watchPresses() {
  pressBySpace();
  ignoreSlips();
  endWithDialogs();
}

/** Makes the space key click checkboxes, radios, switches and tabs; buttons do so themselves. */
const pressBySpace = () =>
  addEventListener('keydown', (event) => {
    const { target } = event;
    if (event.key !== ' ' || !(target instanceof HTMLElement) || !target.matches(PRESSED_BY_SPACE)) return;
    // Prevents scrolling the page.
    event.preventDefault();
    if (!event.repeat) target.click();
  });

/** Keeps a mouse that slips during a click from selecting text: react-native-web would ignore the click. */
function ignoreSlips() {
  let isMouse = false;
  addEventListener(
    'pointerdown',
    ({ pointerType }) => {
      isMouse = pointerType === 'mouse';
    },
    true,
  );
  addEventListener('selectstart', (event) => {
    const node = event.target as Node;
    const pressed = node instanceof Element ? node : node.parentElement;
    if (!isMouse || !pressed || getComputedStyle(pressed).cursor !== 'pointer') return;
    event.preventDefault();
    // Otherwise, the former selection would stay.
    getSelection()?.removeAllRanges();
  });
}

/**
 * Drops the second tap of a double tap if its dialog closes before the finger lifts. Browsers would click what
 * lies beneath.
 */
function endWithDialogs() {
  let dialog: Element | null = null;
  let press = { x: Number.NaN, y: Number.NaN };
  addEventListener(
    'pointerdown',
    ({ target, x, y }) => {
      const isSecondTap = Math.hypot(x - press.x, y - press.y) < FINGER;
      press = { x, y };
      dialog =
        isSecondTap && target instanceof Element ? target.closest('[role=dialog], [role=alertdialog]') : null;
    },
    true,
  );
  addEventListener(
    'click',
    (event) => {
      // Clicks by keyboard or code have no `detail`.
      if (event.detail > 0 && dialog?.isConnected === false) event.stopPropagation();
      dialog = null;
    },
    true,
  );
}
