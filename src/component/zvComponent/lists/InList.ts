import { createContext } from 'react';

/** Whether a record is shown as a list row. Rows cut long texts; a record's own page doesn't. */
export const InList = createContext(false);
