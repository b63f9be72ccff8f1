import { useState } from 'react';
import { AppStorage } from './AppStorage';

/** Returns a function that finds a backend enumeration's entry by key, a number or its text. */
export function useEnum(name: string) {
  const [entries] = useState(() => AppStorage.get('enumsJson')?.[name]);
  return (key: unknown) => entries?.find((entry) => String(entry.key) === String(key));
}
