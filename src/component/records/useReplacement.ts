import { useState } from 'react';
import { type IfUnchanged, ifUnchanged } from '@/core/ifUnchanged';
import { isUnconfirmed } from '@/core/requestErrors';

interface Replacement<Present> {
  /** The person or agency that the previous page showed as assigned. */
  shown: Present;
  load: () => Promise<Present | null | undefined>;
  /** Returns the id of the assigned person or agency; empty if there is none. */
  idOf: (present: Present) => string | null | undefined;
}

/**
 * Replaces the assigned person or agency, unless another user has done so meanwhile. Then, or after a lost
 * response, `present` is updated.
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
        // After a lost response, the user must see who is assigned now.
        if (isUnconfirmed(error)) loadPresent().catch(() => undefined);
        throw error;
      }
    });
  return { present, replace };
}
