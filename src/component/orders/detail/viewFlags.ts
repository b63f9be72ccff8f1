import type { useGrants } from '@/core/grants';
import type { OperationViewFlags } from '@/data/estateOperation/types';

/** Which parts of an order the user may see. */
export function grantedFlags(granted: ReturnType<typeof useGrants>): Required<OperationViewFlags> {
  const readsAll = granted('estateOperationReadBtn');
  const isCheck = readsAll || granted('estateAuditBtn');
  return { isCheck, hasReportInfo: isCheck, hasCaseInfo: readsAll || granted('estateOperationBtn') };
}
