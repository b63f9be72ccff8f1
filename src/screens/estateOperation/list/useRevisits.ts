import { useState } from 'react';
import { runAction } from '@/core/runAction';
import { useFollowing } from '@/core/sight';
import { revisitsOf } from '@/state/estateOperation/revisits';
import type { TakeLookAgainRecord } from '@/state/estateOperation/types';

/** The unfolded revisits, by their viewings. They stay unfolded when the list is loaded anew. */
export function useRevisits() {
  const [unfolded, setUnfolded] = useState<Record<string, TakeLookAgainRecord[] | undefined>>({});
  const show = (id: string, revisits?: TakeLookAgainRecord[]) =>
    setUnfolded((former) => ({ ...former, [id]: revisits }));
  const renew = (id: string) =>
    revisitsOf(id).then(
      (revisits) => setUnfolded((former) => (former[id] ? { ...former, [id]: revisits } : former)),
      () => undefined,
    );
  useFollowing(['orders'], () => {
    for (const [id, revisits] of Object.entries(unfolded)) if (revisits) renew(id);
  });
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
  };
}

export type Revisits = ReturnType<typeof useRevisits>;
