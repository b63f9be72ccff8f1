/** Leaves the focus in the text field that an icon belongs to. */
export const keepFocus = {
  tabIndex: -1,
  onMouseDown(event: Event) {
    event.preventDefault();
    // Makes an input method finish composing: until then, the field's text can't be changed.
    const field = document.activeElement as HTMLElement;
    field.blur();
    field.focus({ preventScroll: true });
  },
};
