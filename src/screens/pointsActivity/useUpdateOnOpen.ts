import { useEffect, useEffectEvent } from 'react';

/** When a page opens, reloads the data that it already shows from the store. */
export function useUpdateOnOpen(isThere: boolean, reload: () => void) {
  const update = useEffectEvent(() => {
    if (isThere) reload();
  });
  useEffect(() => update(), []);
}
