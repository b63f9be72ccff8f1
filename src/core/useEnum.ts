import { useState } from 'react';
import { AppStorage } from './AppStorage';

/** Finds entries of one of the backend's enumerations. A key comes as a number or as its text. */
export function useEnum(name: string) {
  const [entries] = useState(() => AppStorage.get('enumsJson')?.[name]);
  return (key: unknown) => entries?.find((entry) => String(entry.key) === String(key));
}
