import { useState } from 'react';
import type { AuthorityKey } from '@/utils/authority';
import { AppStorage } from './AppStorage';
import { emit } from './events';

export const granted = (key: AuthorityKey) => !!AppStorage.get('authority')?.[key];

/** Tells what the user was granted when the component appeared. */
export function useGrants() {
  const [authority] = useState(() => AppStorage.get('authority'));
  return (key: AuthorityKey) => !!authority?.[key];
}

/** Asks a user whose store isn't certified yet to certify it, instead of acting: then it answers false. */
export const withCertification =
  <Args extends unknown[]>(action: (...args: Args) => unknown) =>
  (...args: Args) => {
    if (!granted('openStoreCertificationModal')) return action(...args);
    emit('openAuthmodal');
    return false;
  };
