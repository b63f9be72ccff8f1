import { useEffect, useEffectEvent } from 'react';

/** When a page opens with data that the store already held, reloads them. */
export function useUpdateOnOpen(isThere: boolean, reload: () => void) {
  const update = useEffectEvent(() => {
    if (isThere) reload();
  });
  useEffect(() => update(), []);
}
