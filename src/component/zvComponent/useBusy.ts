import { useRef, useState } from 'react';

/** Returns whether `action` is pending, and a function that runs `action` unless it is pending. */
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
      // Ignored: `action` reports its own failures.
    }
    running.current = false;
    setBusy(false);
  };
  return [isBusy, run] as const;
}
