import { useEffect, useState } from 'react';
import { EntrySection } from '@/component/orders/detail/EntrySection';
import { TakeLookAgainCard } from '@/component/orders/TakeLookAgainCard';
import { Section } from '@/component/records/Section';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { revisitsOf } from '@/state/estateOperation/revisits';
import type { TakeLookAgainRecord, TakeLookInfo } from '@/state/estateOperation/types';

/** The customer's further visits. They are asked for anew whenever the viewing was. */
export function Revisits({ id, takeLook }: { id: string; takeLook: Partial<TakeLookInfo> }) {
  const [revisits, setRevisits] = useState<TakeLookAgainRecord[]>([]);
  const [hasFailed, setFailed] = useState(false);
  const [tries, setTries] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a viewing that was loaded anew has new revisits
  useEffect(() => {
    let isWanted = true;
    revisitsOf(id).then(
      (rows) => {
        if (!isWanted) return;
        setRevisits(rows);
        setFailed(false);
      },
      () => isWanted && setFailed(true),
    );
    return () => {
      isWanted = false;
    };
  }, [id, takeLook, tries]);
  if (hasFailed)
    return (
      <Section title="复访信息">
        <RetryLine onRetry={() => setTries(tries + 1)} />
      </Section>
    );
  return (
    <EntrySection title="复访信息">
      {revisits.map((revisit) => (
        <TakeLookAgainCard key={revisit.id} itemData={revisit} showTriangle />
      ))}
    </EntrySection>
  );
}
