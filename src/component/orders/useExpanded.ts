import { useState } from 'react';

export interface Expanded {
  has: (id: string) => boolean;
  toggle: (id: string) => void;
}

/** The rows of which a part is unfolded, by their ids. They stay so when the list is loaded anew. */
export function useExpanded(): Expanded {
  const [ids, setIds] = useState<readonly string[]>([]);
  return {
    has: (id) => ids.includes(id),
    toggle: (id) => setIds(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]),
  };
}
