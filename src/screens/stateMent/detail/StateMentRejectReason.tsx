/*
 * Loads the rejections of one settlement number page by page, reloads on changes to `statements`,
 * and maps each record to a time and a reason.
 */
import { RejectHistory } from '@/component/records/RejectHistory';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { StateMentApi } from '@/data/stateMent/StateMentApi';

/** All rejections of a developer's statement. */
export default function StateMentRejectReason() {
  const { settlementNo } = useParams('StateMentRejectReason');
  const { list } = usePagedList({
    reloadOn: ['statements'],
    query: { settlementNo },
    request: StateMentApi.getRejectStateMent,
    // Combines both fields so that two rejections with the same time keep separate keys, as long
    // as their messages differ.
    keyOf: ({ createTime, message }) => `${createTime} ${message}`,
  });
  return (
    <RejectHistory
      {...list}
      describe={({ createTime, message }) => ({ time: createTime, reason: message })}
    />
  );
}
