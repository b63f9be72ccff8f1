import { useState } from 'react';
import { requestFor } from '@/core/httpRequest';
import { runAction } from '@/core/runAction';
import { revisitsOf } from '@/data/estateOperation/revisits';
import type { TakeLookAgainRecord } from '@/data/estateOperation/types';

/** Loads the revisits of the viewings that the user expands, and reloads them with the list. */
export function useRevisits() {
  const [expanded, setExpanded] = useState<Record<string, TakeLookAgainRecord[] | undefined>>({});
  const show = (id: string, revisits?: TakeLookAgainRecord[]) =>
    setExpanded((former) => ({ ...former, [id]: revisits }));
  const renew = (id: string) =>
    requestFor('background', () => revisitsOf(id)).then(
      (revisits) => setExpanded((former) => (former[id] ? { ...former, [id]: revisits } : former)),
      // If the revisits can't be reloaded, hides them, as they may be outdated.
      () => show(id),
    );
  return {
    of: (id: string) => expanded[id],
    toggle: (id: string) =>
      expanded[id]
        ? show(id)
        : runAction({
            request: () => revisitsOf(id),
            changesNothing: true,
            onSuccess: (revisits) => show(id, revisits),
          }),
    reload: () =>
      Promise.all(
        Object.keys(expanded)
          .filter((id) => expanded[id])
          .map(renew),
      ),
  };
}

export type Revisits = ReturnType<typeof useRevisits>;
