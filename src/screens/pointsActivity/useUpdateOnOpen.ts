import { useEffect, useEffectEvent } from 'react';

/** Reloads data that had already been loaded before the page opened. */
export function useUpdateOnOpen(isThere: boolean, reload: () => void) {
  const update = useEffectEvent(() => {
    if (isThere) reload();
  });
  useEffect(() => update(), []);
}
