import { Fragment } from 'react';

/** Browsers send touches directly to each element. */
export const GestureRoot = Fragment;
