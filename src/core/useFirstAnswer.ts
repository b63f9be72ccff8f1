import { useEffect, useState } from 'react';

const LONGEST_WAIT_MS = 2000;

/**
 * For what stands below a part that still loads, and would move when that arrives: shown together with it, once this
 * returns true. A slow part isn't waited for, and a reload hides nothing.
 */
export function useFirstAnswer(isAnswered: boolean) {
  const [isOver, setOver] = useState(isAnswered);
  if (isAnswered && !isOver) setOver(true);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isOver;
}
