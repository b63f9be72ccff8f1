import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { Section } from '@/component/records/Section';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { useRecord } from '@/core/useRecord';
import { scaleSize } from '@/utils/ScreenUtil';

const LONGEST_WAIT_MS = 1500;

interface ReportPlaceOptions<Held> {
  /** Empty if the page has no report. */
  id: string;
  request: (id: string) => Promise<Held>;
  render: (record: Held) => ReactNode;
}

/**
 * Loads the report at the top of a page. Until `isReady`, the page shows nothing below it, nor any buttons: the
 * report would move them when it arrives. A slow report isn't waited for.
 */
export function useReportPlace<Held>({ id, request, render }: ReportPlaceOptions<Held>) {
  const { record, hasFailed, reload } = useRecord({ id, request });
  const [isReady, setReady] = useState(!id);
  const isAnswered = !!record || hasFailed;
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), isAnswered ? 0 : LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isAnswered]);
  const place = !!id && (
    <Section title="报备信息">
      <View style={styles.place}>
        {hasFailed ? <LoadingFailed onRetry={reload} /> : <SkeletonLoader _Type="estateOperationDetail" />}
      </View>
    </Section>
  );
  return { report: record ? render(record) : place, isReady: isReady || isAnswered };
}

const styles = StyleSheet.create({ place: { height: scaleSize(560), overflow: 'hidden' } });
