/*
 * Shows the rejection history of one company or store, loaded in pages and reloaded on 'partners'.
 */
import { RejectHistory } from '@/component/records/RejectHistory';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { CompanyApi } from '@/data/partner/company/CompanyApi';

const OF_STORE = 2;

/** All rejections of a company or a store. */
export default function RejectReason() {
  // The ids default to '' because a caller gives the one that fits `reasonType`.
  const { reasonType, companyId = '', storeId = '' } = useParams('RejectReason');
  const { list } = usePagedList({
    reloadOn: ['partners'],
    query: {},
    request: (paging) =>
      reasonType === OF_STORE
        ? CompanyApi.getRejectStore({ ...paging, storeId })
        : CompanyApi.getRejectCompany({ ...paging, companyId }),
    // Joins both fields, so two rejections at the same time but with different reasons keep
    // separate keys.
    keyOf: ({ examineTime, reason }) => `${examineTime} ${reason}`,
  });
  return <RejectHistory {...list} describe={({ examineTime, reason }) => ({ time: examineTime, reason })} />;
}
