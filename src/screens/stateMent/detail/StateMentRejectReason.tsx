import { useEffect } from 'react';
import { RejectHistory } from '@/component/records/RejectHistory';
import { useParams } from '@/core/hooks';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';

/** All rejections of a developer's statement. */
export default function StateMentRejectReason() {
  const { settlementNo } = useParams('StateMentRejectReason');
  const { rejectListData, rejectListLoading } = useSlice('stateMent');
  useEffect(() => {
    actions.refreshStateMentRejectReasonList(settlementNo);
  }, [settlementNo]);
  return (
    <RejectHistory
      data={rejectListData}
      refreshState={rejectListLoading}
      keyExtractor={(_, index) => String(index)}
      describe={({ createTime, message }) => ({ time: createTime, reason: message })}
      onHeaderRefresh={() => actions.refreshStateMentRejectReasonList(settlementNo)}
      onFooterRefresh={() => actions.loadStateMentRejectReasonList()}
      showsVerticalScrollIndicator={false}
    />
  );
}
