import { createContext } from 'react';

/** Whether a record is one row among others. There it is cut short; its own page shows all of it. */
export const InList = createContext(false);
