import { useEffect, useEffectEvent } from 'react';

/** What another page has left in the store shows at once, and is brought up to date. */
export function useUpdateOnOpen(isThere: boolean, reload: () => void) {
  const update = useEffectEvent(() => {
    if (isThere) reload();
  });
  useEffect(() => update(), []);
}
