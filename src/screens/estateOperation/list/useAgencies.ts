import { useEffect, useEffectEvent, useState } from 'react';
import { useGrants } from '@/core/grants';
import { type Agency, getCompanyInfoList } from '@/state/estateOperation/agencies';

/** The agencies to filter by, for users who may see them. `load` asks again if they haven't come. */
export function useAgencies() {
  const mayFilter = useGrants()('stateMentShowCompanyName');
  const [agencies, setAgencies] = useState<Agency[] | null>();
  const load = () => {
    if (!mayFilter || agencies) return;
    getCompanyInfoList().then(setAgencies, () => undefined);
  };
  const start = useEffectEvent(load);
  useEffect(() => start(), []);
  return { agencies: agencies ?? [], load };
}
