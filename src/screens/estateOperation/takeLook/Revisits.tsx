/*
 * Loads the revisits of a viewing and lists a card for each, or offers a retry under the same
 * title if loading failed.
 */
import { EntrySection } from '@/component/orders/detail/EntrySection';
import { Section } from '@/component/records/Section';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { useRecord } from '@/core/useRecord';
import { revisitsOf } from '@/data/estateOperation/revisits';
import { TakeLookAgainCard } from './TakeLookAgainCard';

export function Revisits({ id }: { id: string }) {
  // The default makes the list empty until the first answer, so `map` has an array to work on.
  const { record: revisits = [], hasFailed, reload } = useRecord({ id, request: revisitsOf });
  if (hasFailed)
    return (
      <Section title="复访信息">
        <RetryLine onRetry={reload} />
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
