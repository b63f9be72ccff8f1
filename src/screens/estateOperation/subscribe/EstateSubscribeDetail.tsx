/*
 * Shows a subscription with its progress and follow-ups, and turns the first tab into an audit
 * form when the record is pending and the user may check it. The auditor's changes are kept here
 * and not in the form, because the page needs them to decide whether leaving must be confirmed.
 * The loaded record's status drives the choice of view and the header action; `isDeal` selects
 * which table of codes that status is read with.
 */
import { useState } from 'react';
import { useLeaveGuard } from '@/component/LeaveGuard';
import {
  OperationFollowInfoList,
  OperationProjectScheduleTimeline,
} from '@/component/orders/detail/timelines';
import { RecordPage } from '@/component/records/RecordPage';
import { AppImages } from '@/component/zvComponent/images';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import type { RouteParams } from '@/core/routes';
import { runAction } from '@/core/runAction';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { ifSubscriptionUnchanged } from '@/data/estateOperation/ifUnchanged';
import type { SubscribeForm } from '@/data/estateOperation/types';
import { useSubscribeDetail } from '@/data/estateOperation/useOrderRecords';
import { orderJudgement } from '@/screens/estateOperation/orderCommand';
import { dealSubscriptionCodes, subscribeCodes } from '@/utils/orderStatus';
import { THEME_COLOR } from '@/utils/ThemeTokens';
import { OperationSubscribeInfoView } from './OperationSubscribeInfoView';
import { SubscribeAudit } from './SubscribeAudit';

/** A subscription (认购单): the home that a customer has reserved. */
export default function EstateSubscribeDetail() {
  const params = useParams('EstateSubscribeDetail');
  // Discards typed values when the open page is reused for another subscription.
  return <Subscription key={`${params.id} ${params.isAgent}`} {...params} />;
}

function Subscription(params: RouteParams['EstateSubscribeDetail']) {
  const { id, status, reportId, takeLookId, isAgent: isDeal = false, isCheck } = params;
  const { hasReportInfo, hasCaseInfo } = params;
  // The status from the route is only passed along to the loading hook. Decisions on this page use
  // the status of the loaded record.
  const result = useSubscribeDetail(id, { isDeal, rowStatus: status });
  const granted = useGrants();
  // Holds only the fields that were changed, not the whole form. `SubscribeAudit` lays them over
  // the loaded values.
  const [changes, setChanges] = useState<SubscribeForm>({});
  // The parameter hides the route's `status`, so callers must pass the status they mean.
  const isPending = (status?: number | null) =>
    status === (isDeal ? dealSubscriptionCodes : subscribeCodes).pending;
  // While the record is loading its status is undefined, so the audit form waits for the loaded
  // record.
  const isAudited = isPending(result.record?.status) && granted('estateOperationCheckSubscribeBtn');
  // Counts changed fields, not differences: a field that is set back to its first value keeps its
  // key and still counts as typed.
  const hasTyped = isAudited && Object.keys(changes).length > 0;
  const { backClick, leaveDialog } = useLeaveGuard(isAudited, { hasInput: hasTyped });

  // The empty object covers the renders before the record has loaded.
  const ifUnchanged = ifSubscriptionUnchanged(id, isDeal, result.record ?? {});

  const invalidate = () =>
    runAction(
      orderJudgement({
        ifUnchanged,
        question: '确认无效该认购单吗？',
        request: () => EstateOperationApi.invalidSubscribe(id),
        success: '无效成功',
      }),
    );

  // False without the grant, which `headerAction` passes on as no action or tests before it adds
  // the log.
  const note = granted('estateOperationCreateFollowInfoBtn') && {
    rightIcon: AppImages.customerBlackEditImg,
    rightLabel: '写跟进',
    onPress: () => NavigationService.goPage({ subscribeId: id }, 'AddEstateFollowInfo'),
  };
  const openLog = () => NavigationService.goPage({ subscribeId: id }, 'EstateSubscribeLog');

  // Chooses the header buttons by status. A pending subscription can be invalidated unless the
  // page was opened with `isCheck`, a passed one offers a note and the log as granted, and other
  // statuses offer nothing.
  const headerAction = (status?: number | null) => {
    if (isPending(status) && !isCheck)
      return { rightTitle: '无效认购单', rightTitleColor: THEME_COLOR, onPress: invalidate };
    if (!isPending(status) && status !== subscribeCodes.passed) return undefined;
    // Only a passed status, or a pending one opened with `isCheck`, gets this far. The log needs
    // both a passed status and its grant; otherwise the note stands alone.
    if (status !== subscribeCodes.passed || !granted('estateOperationLogInfoBtn')) return note;
    const icon = AppImages.estateJournalIcon;
    // Without the note, the log takes the main button. With it, the note keeps the main button and
    // the log moves to the extra one.
    if (!note) return { rightIcon: icon, rightLabel: '日志', onPress: openLog };
    return { ...note, rightIconExtro: icon, rightExtroLabel: '日志', rightExtroClick: openLog };
  };

  return (
    <>
      <RecordPage
        title="认购单"
        backClick={hasTyped ? backClick : undefined}
        result={result}
        headerAction={({ status }) => headerAction(status)}
        tabs={[
          {
            title: '认购信息',
            // Both views get the same loaded record. Once the status is no longer pending, the
            // form gives way to the read-only view.
            content: (subscription) =>
              isAudited ? (
                <SubscribeAudit
                  id={id}
                  takeLookId={takeLookId}
                  subscription={subscription}
                  ifUnchanged={ifUnchanged}
                  changes={changes}
                  onChange={(newest) => setChanges((before) => ({ ...before, ...newest }))}
                />
              ) : (
                <OperationSubscribeInfoView
                  id={id}
                  subscription={subscription}
                  flags={{ hasReportInfo, hasCaseInfo }}
                  isDeal={isDeal}
                />
              ),
          },
          { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
          {
            title: '跟进信息',
            grant: 'estateOperationFollowInfoTab',
            standalone: <OperationFollowInfoList id={id} />,
          },
        ]}
      />
      {leaveDialog}
    </>
  );
}
