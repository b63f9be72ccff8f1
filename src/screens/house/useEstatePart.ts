import { useEffect, useEffectEvent } from 'react';
import { useSlice } from '@/store/appStore';

/** Loads a part of an estate for its own page. The slice counts only while it holds that estate. */
export function useEstatePart(
  houseId: string,
  load: (houseId: string, isShowLoading: boolean) => Promise<void>,
) {
  const house = useSlice('house');
  const start = useEffectEvent(() => {
    // The request has told the user already.
    load(houseId, true).catch(() => undefined);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads once for each estate
  useEffect(() => {
    start();
  }, [houseId]);
  return house.houseId === houseId ? house : undefined;
}
