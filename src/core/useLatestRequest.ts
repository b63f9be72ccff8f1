import { useEffect, useState } from 'react';
import { latestOnly } from '@/utils/latestOnly';

/**
 * For requests in quick succession, such as while the user types or moves a map. Only the newest one's
 * response counts, and none after the screen has closed. For a record with an id use `useRecord`.
 */
export function useLatestRequest() {
  const [runs] = useState(latestOnly);
  const [retry, setRetry] = useState<() => void>();
  useEffect(() => runs.drop, [runs]);

  /** After a failure, `onAnswer` gets undefined. `source` lets the next request cancel this one. */
  async function ask<Answer>(
    request: (source: AbortController) => Promise<Answer>,
    onAnswer: (answer: Answer | undefined) => void,
  ) {
    const source = runs.start();
    setRetry(undefined);
    const answer = await request(source).catch(() => undefined);
    if (source.signal.aborted) return;
    if (answer === undefined) setRetry(() => () => ask(request, onAnswer));
    onAnswer(answer);
  }

  return {
    ask,
    /** Repeats the newest request. Undefined unless that has failed. */
    retry,
    drop() {
      runs.drop();
      setRetry(undefined);
    },
  };
}
