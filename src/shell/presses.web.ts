const PRESSED_BY_SPACE = '[role=checkbox], [role=radio], [role=switch], [role=tab]';

/** Makes the space key click checkboxes, radios, switches and tabs; buttons do so themselves. */
export const watchSpaceKey = () =>
  addEventListener('keydown', (event) => {
    const { target } = event;
    if (event.key !== ' ' || !(target instanceof HTMLElement) || !target.matches(PRESSED_BY_SPACE)) return;
    // Prevents scrolling the page.
    event.preventDefault();
    if (!event.repeat) target.click();
  });
