import { Fragment } from 'react';

/** Browsers need no root view: they send touches directly to each element. */
export const GestureRoot = Fragment;
