import { Fragment } from 'react';

/** Browsers tell each element of its own touches. */
export const GestureRoot = Fragment;
