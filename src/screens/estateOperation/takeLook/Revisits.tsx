import { useEffect, useState } from 'react';
import { EntrySection } from '@/component/orders/detail/EntrySection';
import { TakeLookAgainCard } from '@/component/orders/TakeLookAgainCard';
import type { TakeLookAgainRecord, TakeLookInfo } from '@/state/estateOperation/types';
import { actions } from '@/store/Actions';

/** The customer's further visits. They are asked for anew whenever the viewing was. */
export function Revisits({ id, takeLook }: { id: string; takeLook: Partial<TakeLookInfo> }) {
  const [revisits, setRevisits] = useState<TakeLookAgainRecord[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a viewing that was loaded anew has new revisits
  useEffect(() => {
    let isWanted = true;
    actions.getTakeLookAgainList(-1, { id }).then(
      (rows) => isWanted && setRevisits(rows),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [id, takeLook]);
  return (
    <EntrySection title="复访信息">
      {revisits.map((revisit) => (
        <TakeLookAgainCard key={revisit.id} itemData={revisit} showTriangle />
      ))}
    </EntrySection>
  );
}
