const PRESSED_BY_SPACE = '[role=checkbox], [role=radio], [role=switch], [role=tab]';

/** Buttons take the key themselves; every other control does what a click does. */
export const watchSpaceKey = () =>
  addEventListener('keydown', (event) => {
    const { target } = event;
    if (event.key !== ' ' || !(target instanceof HTMLElement) || !target.matches(PRESSED_BY_SPACE)) return;
    // The page would scroll.
    event.preventDefault();
    if (!event.repeat) target.click();
  });
