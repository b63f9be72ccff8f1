import { useEffect, useState } from 'react';
import { newestOnly } from '@/utils/newestOnly';

/**
 * For what the user asks for again and again, as by typing or moving a map; what belongs to an id has `useRecord`.
 * The place shows one answer at a time. Each request replaces the one before: what that one answers is
 * dropped, and so is every answer after the screen has gone.
 */
export function useNewestRequest() {
  const [runs] = useState(newestOnly);
  useEffect(() => runs.drop, [runs]);
  return {
    /** A failure answers with nothing. A request that takes `source` is also cancelled when it is replaced. */
    async ask<Answer>(
      request: (source: AbortController) => Promise<Answer>,
      onAnswer: (answer: Answer | undefined) => void,
    ) {
      const source = runs.start();
      const answer = await request(source).catch(() => undefined);
      if (!source.signal.aborted) onAnswer(answer);
    },
    drop: runs.drop,
  };
}
