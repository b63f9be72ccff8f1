import { useState } from 'react';

export interface Expanded {
  has: (id: string) => boolean;
  toggle: (id: string) => void;
}

/** The ids of expanded rows, kept when the list reloads. */
export function useExpanded(): Expanded {
  const [ids, setIds] = useState<readonly string[]>([]);
  return {
    has: (id) => ids.includes(id),
    toggle: (id) => setIds(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]),
  };
}
