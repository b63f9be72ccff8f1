import type { ReactNode } from 'react';
import { Section } from '@/component/records/Section';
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

/** The report behind a revisit, above the rest of the page. */
export const RevisitReport = ({ takeLookId, children }: { takeLookId: string; children: ReactNode }) => (
  <ReportPlace
    id={takeLookId}
    request={EstateOperationApi.getTakeLookDetail}
    renderReport={(takeLook) => <TakeLookReport takeLookId={takeLookId} takeLook={takeLook} hasCaseInfo />}
  >
    {children}
  </ReportPlace>
);
