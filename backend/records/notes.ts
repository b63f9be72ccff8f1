import { readFileSync } from 'node:fs';

/** The estate notes: a document of three pages. */
export const notesFile = {
  id: 'estate-notes',
  type: 'application/pdf',
  bytes: readFileSync(new URL('../files/notes.pdf', import.meta.url)),
};
