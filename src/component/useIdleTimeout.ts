import { useEffect, useEffectEvent, useReducer } from 'react';
import { IDLE_TIMEOUT_MS } from '@/platform/idleTimeout';

/** Gives up what a web view loads when nothing more comes of it. Call what it returns whenever something has come. */
export function useIdleTimeout(isLoading: boolean, giveUp: () => void) {
  const [pieces, renew] = useReducer((count: number) => count + 1, 0);
  const end = useEffectEvent(giveUp);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each piece gives it time again
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => end(), IDLE_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isLoading, pieces]);
  return renew;
}
