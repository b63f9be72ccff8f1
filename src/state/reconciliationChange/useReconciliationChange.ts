import { useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';

/** The statements of an open change: loaded for the page's own id, and let go with the page. */
export function useReconciliationChange(id: string) {
  const { recChangeDetail, recChangeDetailId } = useSlice('reconciliationChange');
  return useStoredRecord({
    id,
    heldId: recChangeDetailId,
    record: recChangeDetail,
    load: actions.getReconciliationChangeDetail,
    clear: actions.clearReconciliationChangeDetail,
  });
}
