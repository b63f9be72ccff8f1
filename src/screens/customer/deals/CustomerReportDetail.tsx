/*
 * Shows a report in one tab and its progress in another, both found by the same report id. The
 * report tab gets the loaded record, and the progress tab just the id. A report that has passed
 * and has a visit also offers a way to the visit's page.
 */
import { ReportSheet } from '@/component/orders/detail/ReportSheet';
import { OperationProjectScheduleTimeline } from '@/component/orders/detail/timelines';
import { grantedFlags } from '@/component/orders/detail/viewFlags';
import { RecordPage } from '@/component/records/RecordPage';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { CustomerPoolApi } from '@/data/customer/pool/CustomerPoolApi';
import { auditCodes } from '@/utils/orderStatus';

/** A customer's report (报备单), read-only. */
export default function CustomerReportDetail() {
  const { reportId } = useParams('CustomerReportDetail');
  const result = useRecord({
    id: reportId,
    // The id is wrapped in an object, as this API method expects it.
    request: () => CustomerPoolApi.customerPoolReport({ id: reportId }),
  });
  // isCheck has to come after the spread, so that it stays false whatever the grants say.
  const flags = { ...grantedFlags(useGrants()), isCheck: false };
  return (
    <RecordPage
      title="报备单"
      result={result}
      tabs={[
        {
          title: '报备信息',
          // The action needs a passed status, a set isTakeLook and a visit id. If one of them
          // fails, the array holds false in its place, so a passed report without a visit id gets
          // no action.
          content: (report) => {
            const { takeLookId } = report;
            return (
              <ReportSheet
                report={report}
                phones={report.customPhone}
                flags={flags}
                actions={[
                  report.status === auditCodes.passed &&
                    !!report.isTakeLook &&
                    !!takeLookId && {
                      text: '查看带看单',
                      grant: 'estateOperationReadTookLookBtn',
                      // takeLookId is a const, so TypeScript still knows inside this function that
                      // it was tested; reading it from the report here would lose that.
                      onPress: () =>
                        NavigationService.goPage({ id: takeLookId, reportId }, 'CustomerTakeLookDetail'),
                    },
                ]}
              />
            );
          },
        },
        { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
      ]}
    />
  );
}
