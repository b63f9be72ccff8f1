import { useState } from 'react';
import { AppStorage } from './AppStorage';

/** Finds entries of a backend enumeration. A key may be a number or its text. */
export function useEnum(name: string) {
  const [entries] = useState(() => AppStorage.get('enumsJson')?.[name]);
  return (key: unknown) => entries?.find((entry) => String(entry.key) === String(key));
}
