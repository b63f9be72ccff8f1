import { useState } from 'react';
import { type IfUnchanged, ifUnchanged } from '@/core/ifUnchanged';
import { isUnconfirmed } from '@/core/requestErrors';

interface Replacement<Present> {
  /** Whom the page before has shown, for example the specialist who looks after a store. */
  shown: Present;
  load: () => Promise<Present | null | undefined>;
  /** That person's id. It is empty while there is nobody. */
  idOf: (present: Present) => string | null | undefined;
}

/**
 * For a page that puts somebody in the place of the present one. `replace` makes a request that is sent only if that is
 * whom the user has seen; otherwise, and after an answer that got lost, `present` becomes who it is now.
 */
export function useReplacement<Present>({ shown, load, idOf }: Replacement<Present>) {
  const [present, setPresent] = useState(shown);
  const loadPresent = async () => {
    const now = await load();
    if (now && (idOf(now) || '') !== (idOf(present) || '')) setPresent(now);
    return now && { id: idOf(now) };
  };
  const ifNotReplaced = ifUnchanged({
    shown: { id: idOf(present) },
    load: loadPresent,
    comparedFields: { id: true },
  });
  const replace: IfUnchanged = (request) =>
    ifNotReplaced(async () => {
      try {
        return await request();
      } catch (error) {
        // The user is told to check who it is now.
        if (isUnconfirmed(error)) loadPresent().catch(() => undefined);
        throw error;
      }
    });
  return { present, replace };
}
