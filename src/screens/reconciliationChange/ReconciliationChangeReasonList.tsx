import { useEffect, useEffectEvent } from 'react';
import { RejectHistory } from '@/component/records/RejectHistory';
import { useParams } from '@/core/hooks';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';

/** All rejections of a correction. */
export default function ReconciliationChangeReasonList() {
  const { settlementNo, changeId } = useParams('ReconciliationChangeReasonList');
  const { rejectListData, rejectListLoading } = useSlice('reconciliationChange');
  const restart = () => {
    actions.refreshReconciliationChangeRejectReasonList(settlementNo, changeId);
  };
  const start = useEffectEvent(restart);
  useEffect(() => {
    start();
    return () => {
      actions.clearReconciliationChangeRejectReasonList();
    };
  }, []);
  return (
    <RejectHistory
      data={rejectListData}
      refreshState={rejectListLoading}
      keyExtractor={({ settlementId }, index) => `${settlementId}.${index}`}
      describe={({ createTime, auditReason }) => ({ time: createTime, reason: auditReason })}
      onHeaderRefresh={restart}
    />
  );
}
