import { Section } from '@/component/records/Section';
import { useRecord } from '@/core/useRecord';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { TakeLookInfo } from '@/data/estateOperation/types';
import { ReportInfo } from './ReportInfo';
import { ReportPlace } from './ReportPlace';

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

/** The report behind a revisit. Loads on its own, so that the rest of the page needn't wait for it. */
export function RevisitReport({ takeLookId }: { takeLookId: string }) {
  const { record, hasFailed, reload } = useRecord({
    id: takeLookId,
    request: EstateOperationApi.getTakeLookDetail,
  });
  if (record) return <TakeLookReport takeLookId={takeLookId} takeLook={record} hasCaseInfo />;
  return <ReportPlace hasFailed={hasFailed} onRetry={reload} />;
}
