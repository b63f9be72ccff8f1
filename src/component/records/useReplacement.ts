import { useState } from 'react';
import { onlyAsShown } from '@/core/onlyAsShown';

interface Replacement<Present> {
  /** The present one as the page before has shown it. */
  shown: Present;
  load: () => Promise<Present | null | undefined>;
  /** Nobody has none. */
  idOf: (present: Present) => string | number | null | undefined;
}

/**
 * For a page that puts somebody in the place of the present one. `replace` makes a request that is sent only if that is
 * whom the user has seen; otherwise `present` becomes who it is now.
 */
export function useReplacement<Present>({ shown, load, idOf }: Replacement<Present>) {
  const [present, setPresent] = useState(shown);
  const passed = (held: Present) => String(idOf(held) ?? '');
  const replace = onlyAsShown({
    shown: present,
    load: async () => {
      const now = await load();
      if (now && passed(now) !== passed(present)) setPresent(now);
      return now;
    },
    passed,
  });
  return { present, replace };
}
