/*
 * Loads the rejections of one change and shows the time and reason of each in the shared history
 * view.
 */
import { RejectHistory } from '@/component/records/RejectHistory';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { ReconciliationChangeApi } from '@/data/reconciliationChange/ReconciliationChangeApi';

/** All rejections of a change of statements. */
export default function ReconciliationChangeReasonList() {
  const { settlementNo, changeId } = useParams('ReconciliationChangeReasonList');
  const { list } = usePagedList({
    reloadOn: ['orders', 'statements'],
    query: { settlementNo, changeId },
    // `page` and `size` come after the spread, so these fixed values win over whatever paging the
    // query holds.
    request: (query) =>
      ReconciliationChangeApi.getReconciliationChangeHistory({ ...query, page: 1, size: 10 }),
    // The key is made of time and reason, so two rejections at the same time stay distinct if
    // their reasons differ.
    keyOf: ({ createTime, auditReason }) => `${createTime} ${auditReason}`,
    // The backend ignores the paging and returns all rejections.
    size: Number.POSITIVE_INFINITY,
  });
  return (
    <RejectHistory
      {...list}
      describe={({ createTime, auditReason }) => ({ time: createTime, reason: auditReason })}
    />
  );
}
