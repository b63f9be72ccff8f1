import { useEffect, useEffectEvent, useReducer } from 'react';
import { IDLE_TIMEOUT_MS } from '@/platform/idleTimeout';

/**
 * Calls `giveUp` when a web view has been loading for `IDLE_TIMEOUT_MS`. The returned function restarts the
 * time.
 */
export function useIdleTimeout(isLoading: boolean, giveUp: () => void) {
  const [pieces, renew] = useReducer((count: number) => count + 1, 0);
  const end = useEffectEvent(giveUp);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each piece restarts the timeout
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => end(), IDLE_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isLoading, pieces]);
  return renew;
}
