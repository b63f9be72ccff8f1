/** On phones, screen readers go by the place of a row on the screen. */
export const ListRow = undefined;
