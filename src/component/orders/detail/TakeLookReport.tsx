import { StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { useRecord } from '@/core/useRecord';
import { EstateOperationApi } from '@/state/estateOperation/EstateOperationApi';
import type { TakeLookInfo } from '@/state/estateOperation/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { ReportInfo } from './ReportInfo';
import { Section } from './Section';

interface TakeLookReportProps {
  takeLookId: string;
  takeLook: Partial<TakeLookInfo>;
  hasCaseInfo?: boolean;
}

/** The report behind a viewing. */
export const TakeLookReport = ({ takeLookId, takeLook, hasCaseInfo }: TakeLookReportProps) => (
  <Section title="报备信息">
    <ReportInfo
      order={takeLook}
      times={{ 报备时间: takeLook.reportCreateTime, 预计到访时间: takeLook.expectArriveTime }}
      phones={takeLook.customPhoneAll}
      phoneSource={{ sourceId: takeLookId, sourceType: 2, occurPageType: 2 }}
      hasCaseInfo={hasCaseInfo}
    />
  </Section>
);

/** The same where a revisit is the matter: the page does without it until it is there. */
export function RevisitReport({ takeLookId }: { takeLookId: string }) {
  const { record, hasFailed, reload } = useRecord({
    id: takeLookId,
    request: EstateOperationApi.getTakeLookDetail,
  });
  if (record) return <TakeLookReport takeLookId={takeLookId} takeLook={record} hasCaseInfo />;
  return (
    <Section title="报备信息">
      <View style={styles.place}>
        {hasFailed ? <LoadingFailed onRetry={reload} /> : <SkeletonLoader _Type="estateOperationDetail" />}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ place: { height: scaleSize(560), overflow: 'hidden' } });
