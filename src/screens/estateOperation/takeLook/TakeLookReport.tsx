/*
 * Shows the report's details out of a viewing's record, either one the caller already holds or,
 * through `useRevisitReport`, one loaded by the viewing's id.
 */
import { ReportInfo } from '@/component/orders/detail/ReportInfo';
import { Section } from '@/component/records/Section';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { TakeLookInfo } from '@/data/estateOperation/types';
import { useReportPlace } from '../useReportPlace';

interface TakeLookReportProps {
  /**
   * Goes into `phoneSource` as `sourceId`, so it must be the id of the viewing, not of the report.
   */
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

/** Loads the report behind a revisit. */
export const useRevisitReport = (takeLookId: string) =>
  useReportPlace({
    id: takeLookId,
    request: EstateOperationApi.getTakeLookDetail,
    // A revisit's page has no flag to pass here, so the case details are switched on for it.
    render: (takeLook) => <TakeLookReport takeLookId={takeLookId} takeLook={takeLook} hasCaseInfo />,
    height: 758,
  });
