import { createContext } from 'react';

/** Whether a record is shown as a list row, shortened, instead of in full on its own page. */
export const InList = createContext(false);
