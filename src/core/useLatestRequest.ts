import { useEffect, useState } from 'react';
import { latestOnly } from '@/utils/latestOnly';

/**
 * For what the user asks for again and again, as by typing or moving a map; what belongs to an id has `useRecord`.
 * The place shows one answer at a time. Each request replaces the one before: what that one answers is
 * dropped, and so is every answer after the screen has gone.
 */
export function useLatestRequest() {
  const [runs] = useState(latestOnly);
  const [retry, setRetry] = useState<() => void>();
  useEffect(() => runs.drop, [runs]);

  /** A failure answers with nothing. A request that takes `source` is also cancelled when it is replaced. */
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
    /** Asks for the same once more. It is there while the newest request has failed. */
    retry,
    drop() {
      runs.drop();
      setRetry(undefined);
    },
  };
}
