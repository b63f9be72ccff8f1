import { useState } from 'react';
import type { AuthorityKey } from '@/utils/authority';
import { AppStorage } from './AppStorage';
import { emit } from './events';

export const granted = (key: AuthorityKey) => !!AppStorage.get('authority')?.[key];

/** Returns a function that checks the user's grants, as they were when the component mounted. */
export function useGrants() {
  const [authority] = useState(() => AppStorage.get('authority'));
  return (key: AuthorityKey) => !!authority?.[key];
}

/**
 * Wraps an action: while the user lacks the store certification, opens the certification prompt instead and
 * returns false.
 */
export const withCertification =
  <Args extends unknown[]>(action: (...args: Args) => unknown) =>
  (...args: Args) => {
    if (!granted('openStoreCertificationModal')) return action(...args);
    emit('openAuthmodal');
    return false;
  };
