/** Only browsers move the focus to a pressed icon. */
export const keepFocus = {};
