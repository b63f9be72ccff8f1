import { useState } from 'react';
import { runAction } from '@/core/runAction';
import { revisitsOf } from '@/state/estateOperation/revisits';
import type { TakeLookAgainRecord } from '@/state/estateOperation/types';

/** The unfolded revisits, by their viewings. A reload of the list keeps them unfolded. */
export function useRevisits() {
  const [unfolded, setUnfolded] = useState<Record<string, TakeLookAgainRecord[] | undefined>>({});
  const show = (id: string, revisits?: TakeLookAgainRecord[]) =>
    setUnfolded((former) => ({ ...former, [id]: revisits }));
  const renew = (id: string) =>
    revisitsOf(id).then(
      (revisits) => setUnfolded((former) => (former[id] ? { ...former, [id]: revisits } : former)),
      () => undefined,
    );
  return {
    of: (id: string) => unfolded[id],
    toggle: (id: string) =>
      unfolded[id]
        ? show(id)
        : runAction({
            request: () => revisitsOf(id),
            changesNothing: true,
            onSuccess: (revisits) => show(id, revisits),
          }),
    reload() {
      for (const [id, revisits] of Object.entries(unfolded)) if (revisits) renew(id);
    },
  };
}

export type Revisits = ReturnType<typeof useRevisits>;
