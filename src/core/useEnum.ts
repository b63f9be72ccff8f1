import { useState } from 'react';
import { AppStorage } from './AppStorage';

/** Returns a function that finds a backend enumeration's entry by its key, given as a number or a text. */
export function useEnum(name: string) {
  const [entries] = useState(() => AppStorage.get('enumsJson')?.[name]);
  return (key: unknown) => entries?.find((entry) => String(entry.key) === String(key));
}
