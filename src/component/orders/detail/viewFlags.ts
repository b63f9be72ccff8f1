import type { useGrants } from '@/core/grants';
import type { OperationViewFlags } from '@/data/estateOperation/types';

/** What a user sees of an order by his grants. Pages opened from a list get these flags from the list instead. */
export function grantedFlags(granted: ReturnType<typeof useGrants>): Required<OperationViewFlags> {
  const readsAll = granted('estateOperationReadBtn');
  const isCheck = readsAll || granted('estateAuditBtn');
  return { isCheck, hasReportInfo: isCheck, hasCaseInfo: readsAll || granted('estateOperationBtn') };
}
