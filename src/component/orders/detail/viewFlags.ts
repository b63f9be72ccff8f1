import type { useGrants } from '@/core/grants';
import type { OperationViewFlags } from '@/data/estateOperation/types';

/**
 * The parts of an order that the user's grants allow. Pages opened from a list get these flags from there.
 */
export function grantedFlags(granted: ReturnType<typeof useGrants>): Required<OperationViewFlags> {
  const readsAll = granted('estateOperationReadBtn');
  const isCheck = readsAll || granted('estateAuditBtn');
  return { isCheck, hasReportInfo: isCheck, hasCaseInfo: readsAll || granted('estateOperationBtn') };
}
