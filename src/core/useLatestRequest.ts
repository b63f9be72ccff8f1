import { useEffect, useState } from 'react';
import { latestOnly } from '@/utils/latestOnly';

/**
 * For requests that the user repeats quickly, such as by typing or moving a map; for a record with an id use
 * `useRecord`. Only the newest request's response counts, and none after the screen has closed.
 */
export function useLatestRequest() {
  const [runs] = useState(latestOnly);
  const [retry, setRetry] = useState<() => void>();
  useEffect(() => runs.drop, [runs]);

  /**
   * After a failure, `onAnswer` gets undefined. A request that takes `source` is cancelled when it is
   * replaced.
   */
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
