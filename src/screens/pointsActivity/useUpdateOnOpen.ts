import { useEffect, useEffectEvent } from 'react';

/** Reloads data that another page left in the store. It is shown meanwhile. */
export function useUpdateOnOpen(isThere: boolean, reload: () => void) {
  const update = useEffectEvent(() => {
    if (isThere) reload();
  });
  useEffect(() => update(), []);
}
