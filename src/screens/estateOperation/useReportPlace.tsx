import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { Section } from '@/component/records/Section';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { useFirstAnswer } from '@/core/useFirstAnswer';
import { useRecord } from '@/core/useRecord';
import { scaleSize } from '@/utils/ScreenUtil';

interface ReportPlaceOptions<Held> {
  /** Empty if the page has no report. */
  id: string;
  request: (id: string) => Promise<Held>;
  render: (record: Held) => ReactNode;
  /** The usual height of the rendered report without its title, in design units. */
  height: number;
}

/**
 * Loads the report at the top of a page. Until `isReady`, the page shows nothing below it, nor the buttons that act
 * on that.
 */
export function useReportPlace<Held>({ id, request, render, height }: ReportPlaceOptions<Held>) {
  const { record, hasFailed, reload } = useRecord({ id, request });
  const isReady = useFirstAnswer(!id || !!record || hasFailed);
  const place = !!id && (
    <Section title="报备信息">
      <View style={[styles.place, { height: scaleSize(height) }, hasFailed && styles.failed]}>
        {hasFailed ? <LoadingFailed onRetry={reload} /> : <SkeletonLoader _Type="estateOperationDetail" />}
      </View>
    </Section>
  );
  return { report: record ? render(record) : place, isReady };
}

const styles = StyleSheet.create({
  place: { overflow: 'hidden' },
  /** Fits the button that loads the report again. */
  failed: { minHeight: scaleSize(560) },
});
