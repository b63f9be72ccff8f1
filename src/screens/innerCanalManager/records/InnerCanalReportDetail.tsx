/*
 * Loads a report by its id and shows it in two tabs, the report itself and the progress of the
 * project. The first tab is built from the loaded record: head, fields, site contacts, protection
 * period and agent, with an optional button to the take-look order. The second needs only the
 * report id and loads by itself. Whether the report has passed its audit decides both the button
 * and the protection period.
 */
import { OrderSheet } from '@/component/orders/detail/OrderSheet';
import { AgentRows, SiteRows } from '@/component/orders/detail/people';
import { OperationProjectScheduleTimeline } from '@/component/orders/detail/timelines';
import { RecordPage } from '@/component/records/RecordPage';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { Line } from '@/component/zvComponent/Line';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { OrderKind } from '@/data/estateOperation/codes';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { DateUtil } from '@/utils/DateUtil';
import { auditCodes, auditStates, wordedState } from '@/utils/orderStatus';
import { openRecord } from './openRecord';
import { RecordHead } from './RecordHead';

/** A report as shown to the store's channel staff: without the customer. */
export default function InnerCanalReportDetail() {
  const { reportId } = useParams('InnerCanalReportDetail');
  // One request feeds the first tab; the record reaches it as the argument of content.
  const result = useRecord({ id: reportId, request: EstateOperationApi.reportDetail });
  return (
    <RecordPage
      title="报备单"
      result={result}
      tabs={[
        {
          title: '报备信息',
          // The button needs a passed report, a takeLookId and at least one of the two flags:
          // passed with id t1, isTakeLook 0 and ableTakeLook 1 shows it, while the same report
          // without an id puts false in the actions list. The protection period is left out until
          // the report has passed, together with the line above it.
          content: (report) => (
            <OrderSheet
              actions={[
                report.status === auditCodes.passed &&
                  !!report.takeLookId &&
                  (!!report.isTakeLook || !!report.ableTakeLook) && {
                    text: '查看带看单',
                    // Both ids are passed, since the take-look route also asks for the reportId.
                    onPress: () =>
                      openRecord(OrderKind.takeLook, { reportId, takeLookId: report.takeLookId }),
                  },
              ]}
            >
              <RecordHead state={wordedState(auditStates, report)} order={report} />
              <Section title="报备信息">
                <RecordRows
                  rows={[
                    { label: '报备单号', value: report.reportNum, copy: true },
                    { label: '报备单创建时间', value: report.createTime },
                    { label: '预计到访时间', value: report.expectArriveTime },
                    { label: '楼盘名称', value: report.estateName, lines: 2 },
                    { label: '楼盘地址', value: report.estateAddress, lines: 100 },
                    { label: '备注', value: report.remark, lines: 100 },
                  ]}
                />
                <SiteRows contacts={report.contactList} isGroup />
                {report.status === auditCodes.passed && (
                  <>
                    <Line />
                    <RecordRows
                      rows={[
                        {
                          label: '报备保护期',
                          value: DateUtil._format(report.protectEndTime, 'YYYY-MM-DD HH:mm'),
                        },
                      ]}
                    />
                  </>
                )}
                <Line />
                <AgentRows part="报备" agent={report} />
              </Section>
            </OrderSheet>
          ),
        },
        { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
      ]}
    />
  );
}
