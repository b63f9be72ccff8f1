/*
 * Lists an estate's rejections, with `type` choosing the request, while the query and the row
 * shape are the same for both.
 */
import { RejectHistory } from '@/component/records/RejectHistory';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { EstateApi } from '@/data/estate/EstateApi';
import type { RejectRecord } from '@/data/estate/types';

/**
 * Any other `type` lists the rejections of the release.
 */
const CONTRACT = 1;

/** Past rejections of an estate's contract or of its release. */
export default function EstateRejectRecordsList() {
  const { id, type } = useParams('EstateRejectRecordsList');
  const { list } = usePagedList<RejectRecord, { id: string }>({
    reloadOn: ['estates'],
    query: { id },
    request: type === CONTRACT ? EstateApi.getContractRejectList : EstateApi.getEstateRejectList,
    keepPreviousRows: true,
    // Entries that share an `id` still get separate keys if their time or remark differs.
    keyOf: (entry) => `${entry.id} ${entry.auditTime} ${entry.remark}`,
  });
  return (
    <RejectHistory {...list} describe={({ auditTime, remark }) => ({ time: auditTime, reason: remark })} />
  );
}
