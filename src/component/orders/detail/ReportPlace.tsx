import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { Section } from '@/component/records/Section';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { useRecord } from '@/core/useRecord';
import { scaleSize } from '@/utils/ScreenUtil';

interface ReportPlaceProps<Held> {
  /** Empty if the page has no report. */
  id: string;
  request: (id: string) => Promise<Held>;
  renderReport: (record: Held) => ReactNode;
  /** The rest of the page. Appears once the report has loaded or failed, so that it doesn't move. */
  children: ReactNode;
}

/** Loads a report, and shows it above the rest of its page. */
export function ReportPlace<Held>({ id, request, renderReport, children }: ReportPlaceProps<Held>) {
  const { record, hasFailed, reload } = useRecord({ id, request });
  const [isAnswered, setAnswered] = useState(!id);
  if (!isAnswered && (record || hasFailed)) setAnswered(true);
  return (
    <>
      {record
        ? renderReport(record)
        : !!id && (
            <Section title="报备信息">
              <View style={styles.place}>
                {hasFailed ? (
                  <LoadingFailed onRetry={reload} />
                ) : (
                  <SkeletonLoader _Type="estateOperationDetail" />
                )}
              </View>
            </Section>
          )}
      {isAnswered && children}
    </>
  );
}

const styles = StyleSheet.create({ place: { height: scaleSize(560), overflow: 'hidden' } });
