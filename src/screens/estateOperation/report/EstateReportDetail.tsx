/*
 * Loads a report and shows it in one tab, with the project's progress in another. The loaded
 * status decides what the user can do: a pending report can be passed, rejected or invalidated,
 * and a passed one leads to its viewing. Each judgement uses the same `ifUnchanged`, built from
 * the record on display, so a decision isn't applied to a report that has changed in the meantime.
 */
import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import { ReportSheet } from '@/component/orders/detail/ReportSheet';
import { OperationProjectScheduleTimeline } from '@/component/orders/detail/timelines';
import type { BarAction } from '@/component/records/ActionBar';
import { RecordPage } from '@/component/records/RecordPage';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { ifReportUnchanged } from '@/data/estateOperation/ifUnchanged';
import type { ReportDetail } from '@/data/estateOperation/types';
import { useReportDetail } from '@/data/estateOperation/useOrderRecords';
import { auditActions } from '@/screens/estateOperation/audit';
import { orderJudgement } from '@/screens/estateOperation/orderCommand';
import { auditCodes } from '@/utils/orderStatus';
import { THEME_COLOR } from '@/utils/ThemeTokens';
import { ReportTools } from './ReportTools';

/** An agent's report (报备单) of a customer to an estate. */
export default function EstateReportDetail() {
  const { reportId, status, isCheck, hasReportInfo, hasCaseInfo } = useParams('EstateReportDetail');
  const flags = { isCheck, hasReportInfo, hasCaseInfo };
  const result = useReportDetail(reportId, status);
  const granted = useGrants();
  // Shared by the sheet, which attaches it to a section, and `ReportTools`, which gets that
  // section's view through it.
  const facts = useRef<ComponentRef<typeof View>>(null);
  // Handed to the reject page as an object, so a reason typed there is still available when the
  // user comes back here and rejects again.
  const draft = useRef('');

  // Rebuilt on each render to follow the latest record. Until one has loaded, an empty object
  // takes its place.
  const ifUnchanged = ifReportUnchanged(reportId, result.record ?? {});

  // Has no form page to close, so `isForm` is left out and a success goes straight back to the
  // lists.
  const pass = () =>
    runAction(
      orderJudgement({
        ifUnchanged,
        question: '确认审核通过该报备单吗？',
        request: () =>
          EstateOperationApi.checkReport({ checkRemark: '', id: reportId, status: auditCodes.passed }),
        success: '审核完成',
      }),
    );

  const invalidate = () =>
    runAction(
      orderJudgement({
        ifUnchanged,
        question: '确认无效该报备单吗？',
        request: () => EstateOperationApi.invalidReport({ isValid: false, reportId }),
        success: '无效成功',
      }),
    );

  // Sends no request itself. The check for changes goes along as a parameter, because the reject
  // page makes the request later.
  const reject = () =>
    NavigationService.goPage({ houseVerifyId: reportId, rejectType: 0, ifUnchanged, draft }, 'EstateReject');

  // Chooses at most one button for a passed report. Recording a viewing comes first; without the
  // right or the grant for it, an existing viewing can be opened instead. If `ableTakeLook` is set
  // but `takeLookId` is missing, the result is false, as there is no id to open.
  const takeLookAction = (report: Partial<ReportDetail>): BarAction | false => {
    if ((report.isTakeLook || report.canInputTakeLook) && granted('estateOperationAddTookLookBtn'))
      return {
        text: '录带看',
        onPress: () =>
          NavigationService.pushPage(
            { add: true, reportData: { ...report }, ...flags },
            'EstateTakeLookPage',
          ),
      };
    const { takeLookId } = report;
    return (
      !!report.ableTakeLook &&
      !!takeLookId && {
        text: '查看带看单',
        grant: 'estateOperationReadTookLookBtn',
        onPress: () =>
          NavigationService.pushPage({ id: takeLookId, reportId, ...flags }, 'EstateTakeLookPage'),
      }
    );
  };

  return (
    <RecordPage
      title="报备单"
      result={result}
      headerAction={({ status }) =>
        status === auditCodes.pending &&
        !isCheck && { rightTitle: '无效报备单', rightTitleColor: THEME_COLOR, onPress: invalidate }
      }
      tabs={[
        {
          title: '报备信息',
          // The status here is the loaded one, not the one from the list row. Pending gives the
          // audit buttons, passed gives the viewing button, and any other status gives `[false]`.
          content: (report) => (
            <ReportSheet
              report={report}
              phones={report.customPhoneAll}
              phoneSource={{ sourceId: reportId, sourceType: 1, occurPageType: 1 }}
              flags={flags}
              sectionRef={facts}
              sectionAction={<ReportTools report={report} facts={facts} />}
              actions={
                report.status === auditCodes.pending
                  ? auditActions({ grant: 'estateOperationCheckReportBtn', onReject: reject, onPass: pass })
                  : [report.status === auditCodes.passed && takeLookAction(report)]
              }
            />
          ),
        },
        { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
      ]}
    />
  );
}
