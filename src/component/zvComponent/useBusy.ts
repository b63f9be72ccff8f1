import { useRef, useState } from 'react';

/** Runs `action` unless it still runs, and tells whether it does. */
export function useBusy(action?: () => unknown) {
  const [isBusy, setBusy] = useState(false);
  const running = useRef(false);
  const run = async () => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await action?.();
    } catch {
      // Whoever sent the request tells of its failure.
    }
    running.current = false;
    setBusy(false);
  };
  return [isBusy, run] as const;
}
