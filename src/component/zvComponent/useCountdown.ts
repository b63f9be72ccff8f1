import { useEffect, useState } from 'react';

/** Counts down seconds by the clock, which goes on while the app is in the background. */
export function useCountdown(length = 60) {
  const [startedAt, setStartedAt] = useState<number>();
  const [seconds, setSeconds] = useState(0);

  useEffect(() => {
    if (startedAt === undefined) return;
    const timer = setInterval(() => {
      const elapsed = Math.round((Date.now() - startedAt) / 1000);
      // If the clock was set back, the countdown ends, as it would take too long.
      const left = elapsed < 0 ? 0 : Math.max(0, length - elapsed);
      setSeconds(left);
      if (left === 0) setStartedAt(undefined);
    }, 1000);
    return () => clearInterval(timer);
  }, [startedAt, length]);

  const start = () => {
    setStartedAt(Date.now());
    setSeconds(length);
  };
  return { seconds, start };
}
