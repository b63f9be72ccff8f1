import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Section } from '@/component/orders/detail/Section';
import { TakeLookAgainCard } from '@/component/orders/TakeLookAgainCard';
import type { TakeLookAgainRecord, TakeLookInfo } from '@/state/estateOperation/types';
import { actions } from '@/store/Actions';
import { scaleSize } from '@/utils/ScreenUtil';

/** The customer's further visits. They are asked for anew whenever the viewing was. */
export function Revisits({ takeLook }: { takeLook: Partial<TakeLookInfo> }) {
  const [revisits, setRevisits] = useState<TakeLookAgainRecord[]>([]);
  useEffect(() => {
    let isWanted = true;
    actions.getTakeLookAgainList(-1, { id: takeLook.takeLookId ?? '' }).then(
      (rows) => isWanted && setRevisits(rows),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [takeLook]);
  if (!revisits.length) return null;
  return (
    <Section title={`复访信息(${revisits.length})`}>
      <View style={styles.cards}>
        {revisits.map((revisit) => (
          <TakeLookAgainCard key={revisit.id} itemData={revisit} showTriangle />
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ cards: { gap: scaleSize(16), padding: scaleSize(24) } });
