import { useEffect, useEffectEvent } from 'react';

/** When a page opens, reloads its data if they were loaded earlier. */
export function useUpdateOnOpen(isThere: boolean, reload: () => void) {
  const update = useEffectEvent(() => {
    if (isThere) reload();
  });
  useEffect(() => update(), []);
}
