import { useEffect, useRef } from 'react';

/**
 * For a place that shows one answer at a time. Each request replaces the one before: what that one answers is
 * dropped, and so is every answer after the screen has gone.
 */
export function useNewestRequest() {
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);
  return {
    /** A failure answers with nothing. A request that takes `source` is also cancelled when it is replaced. */
    async ask<Answer>(
      request: (source: AbortController) => Promise<Answer>,
      onAnswer: (answer: Answer | undefined) => void,
    ) {
      running.current?.abort();
      const source = new AbortController();
      running.current = source;
      const answer = await request(source).catch(() => undefined);
      if (!source.signal.aborted) onAnswer(answer);
    },
    drop: () => running.current?.abort(),
  };
}
