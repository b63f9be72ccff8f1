import { useState } from 'react';
import { isUnsure } from '@/core/failures';
import { type OnlyAsShown, onlyAsShown } from '@/core/onlyAsShown';

interface Replacement<Present> {
  /** The present one as the page before has shown it. */
  shown: Present;
  load: () => Promise<Present | null | undefined>;
  /** Nobody has none. */
  idOf: (present: Present) => string | number | null | undefined;
}

/**
 * For a page that puts somebody in the place of the present one. `replace` makes a request that is sent only if that is
 * whom the user has seen; otherwise, and after an answer that got lost, `present` becomes who it is now.
 */
export function useReplacement<Present>({ shown, load, idOf }: Replacement<Present>) {
  const [present, setPresent] = useState(shown);
  const passed = (held: Present) => String(idOf(held) ?? '');
  const loadPresent = async () => {
    const now = await load();
    if (now && passed(now) !== passed(present)) setPresent(now);
    return now;
  };
  const ifAsShown = onlyAsShown({ shown: present, load: loadPresent, passed });
  const replace: OnlyAsShown = (request) =>
    ifAsShown(async () => {
      try {
        return await request();
      } catch (error) {
        // The user is told to check who it is now.
        if (isUnsure(error)) loadPresent().catch(() => undefined);
        throw error;
      }
    });
  return { present, replace };
}
