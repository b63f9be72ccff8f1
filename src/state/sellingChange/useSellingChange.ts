import { type OnlyAsShown, onlyAsShown } from '@/core/onlyAsShown';
import { type RecordView, useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { appStore, useSlice } from '@/store/appStore';
import { passedFacts } from './changeRules';
import { requestSellingChange, type SellingChangeQuery } from './requestSellingChange';
import type { SellingChangeRecord } from './types';

interface SellingChangeView extends RecordView<SellingChangeRecord[]> {
  /** Puts others in their place, unless another page has taken it by then. */
  show: (changes: SellingChangeRecord[]) => void;
  onlyAsShown: OnlyAsShown;
}

/** An open change, or the new ones for picked sales: loaded for the page's own query, and let go with the page. */
export function useSellingChange(query: SellingChangeQuery): SellingChangeView {
  const { sellingChangeDetail, sellingChangeDetailKey, sellingChangeAsLoaded } = useSlice('sellingChange');
  const id = JSON.stringify(query);
  const { record, ...view } = useStoredRecord({
    id,
    heldId: sellingChangeDetailKey,
    record: sellingChangeDetail,
    load: actions.getSellingChangeDetail,
    clear: actions.clearSellingChangeDetail,
  });
  return {
    ...view,
    record: record && [record].flat(),
    onlyAsShown: onlyAsShown({
      shown: sellingChangeAsLoaded,
      load: async () => {
        const changes = await requestSellingChange(query);
        return changes && [changes].flat();
      },
      facts: passedFacts,
    }),
    show(changes) {
      if (appStore.getState().sellingChange.sellingChangeDetailKey !== id) return;
      actions.updateSellingChangeParam('sellingChangeDetail', 'id' in query ? (changes[0] ?? {}) : changes);
    },
  };
}
