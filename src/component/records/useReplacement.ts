import { useState } from 'react';
import { type IfUnchanged, ifUnchanged } from '@/core/ifUnchanged';
import { isUnconfirmed } from '@/core/requestErrors';

interface Replacement<Present> {
  /** The person shown on the previous page, such as a store's specialist. */
  shown: Present;
  load: () => Promise<Present | null | undefined>;
  /** Returns the person's id; empty if there is no person. */
  idOf: (present: Present) => string | null | undefined;
}

/**
 * For a page that replaces an assigned person. `replace` wraps a request, which is sent only if `present`,
 * the person the user has seen, is still assigned. Otherwise, and after a lost response, `present` is
 * updated.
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
