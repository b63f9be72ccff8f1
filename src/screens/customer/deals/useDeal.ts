/*
 * Gives the report, viewing and subscription pages one hook each over the shared `customerPool`
 * slice. A hook reads its own pair of held id and record, and `handling` ties the load and clear
 * actions to one `OrderKind`. Pair and kind must belong together, or a page would load one kind
 * and display another.
 */
import { useStoredRecord } from '@/core/useRecord';
import { OrderKind } from '@/state/estateOperation/codes';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';

// The open deals of a customer: loaded for the page's own id, and let go with the page.

const handling = (kind: number) => ({
  load: (id: string) => actions.customerPoolDealDetail({ id }, kind),
  clear: () => actions.customerPoolClearDetail(kind),
});

/**
 * `heldId` goes along because the slice may still hold a deal other than the one with this `id`.
 */
export function useReportDeal(id: string | undefined) {
  const { reportDetailId, reportDetail } = useSlice('customerPool');
  return useStoredRecord({ id, heldId: reportDetailId, record: reportDetail, ...handling(OrderKind.report) });
}

export function useTakeLookDeal(id: string | undefined) {
  const { takeLookDetailId, takeLookDetail } = useSlice('customerPool');
  return useStoredRecord({
    id,
    heldId: takeLookDetailId,
    record: takeLookDetail,
    ...handling(OrderKind.takeLook),
  });
}

export function useSubscribeDeal(id: string | undefined) {
  const { subscribeDetailId, subscribeDetail } = useSlice('customerPool');
  return useStoredRecord({
    id,
    heldId: subscribeDetailId,
    record: subscribeDetail,
    ...handling(OrderKind.subscribe),
  });
}
