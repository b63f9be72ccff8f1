import { type RecordView, useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import type { SellingChangeQuery } from './actions';
import type { SellingChangeRecord } from './types';

/** An open change, or the new ones for picked sales: loaded for the page's own query, and let go with the page. */
export function useSellingChange(query: SellingChangeQuery): RecordView<SellingChangeRecord[]> {
  const { sellingChangeDetail, sellingChangeDetailKey } = useSlice('sellingChange');
  const { record, ...view } = useStoredRecord({
    id: JSON.stringify(query),
    heldId: sellingChangeDetailKey,
    record: sellingChangeDetail,
    load: actions.getSellingChangeDetail,
    clear: actions.clearSellingChangeDetail,
  });
  return { ...view, record: record && [record].flat() };
}
