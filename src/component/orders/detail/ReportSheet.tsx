import type { ComponentProps, ReactNode } from 'react';
import { RecordRows } from '@/component/records/RecordRows';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import type { OperationViewFlags, ReportDetail } from '@/data/estateOperation/types';
import { DateUtil } from '@/utils/DateUtil';
import { auditCodes, auditStates, takeLookTag } from '@/utils/orderStatus';
import type { CustomerRowsProps } from './CustomerRows';
import { OrderSheet } from './OrderSheet';
import { AgentRows } from './people';
import { RejectBox } from './RejectBox';
import { ReportInfo } from './ReportInfo';

interface ReportSheetProps extends Pick<CustomerRowsProps, 'phones' | 'phoneSource'> {
  report: Partial<Omit<ReportDetail, 'customPhoneAll'>>;
  flags: OperationViewFlags;
  /** Ref of the section "报备信息". */
  sectionRef?: ComponentProps<typeof Section>['ref'];
  /** Shown beside the title "报备信息". */
  sectionAction?: ReactNode;
  actions: ComponentProps<typeof OrderSheet>['actions'];
}

/** The content of a report's own page. */
export function ReportSheet(props: ReportSheetProps) {
  const { report, flags, sectionRef, sectionAction, actions, ...customer } = props;
  const { status, isOverTime, takeLookTime } = report;
  return (
    <OrderSheet actions={actions}>
      <RecordStatus state={auditStates[status ?? -1]} tag={takeLookTag(report)} />
      <Section ref={sectionRef} title="报备信息" action={sectionAction}>
        <ReportInfo
          order={report}
          times={{ 报备时间: report.createTime, 预计到访时间: report.expectArriveTime }}
          remark={report.remark ?? ''}
          hasCaseInfo={flags.hasCaseInfo}
          {...customer}
        >
          {!isOverTime && !!takeLookTime && !flags.isCheck && (
            <RecordRows rows={[{ label: '带看时间', value: takeLookTime }]} />
          )}
          {flags.hasReportInfo && (
            <>
              <SeparatorLine />
              <AgentRows part="报备" agent={report} />
            </>
          )}
        </ReportInfo>
        {status === auditCodes.passed && (
          <>
            <SeparatorLine />
            <RecordRows
              rows={[
                { label: '报备保护期', value: DateUtil._format(report.protectEndTime, 'YYYY-MM-DD HH:mm') },
              ]}
            />
          </>
        )}
      </Section>
      {status === auditCodes.rejected && <RejectBox {...report} />}
    </OrderSheet>
  );
}
