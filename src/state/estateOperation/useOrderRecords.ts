import { useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { usePart, useSlice } from '@/store/appStore';
import { signSalePlace, subscribePlace } from './places';

// The open orders as their pages see them: loaded for the page's own id, and let go with the page.

export function useReportDetail(reportId: string | undefined) {
  const held = usePart('estateOperation', ({ reportDetail, reportDetailId }) => ({
    record: reportDetail,
    heldId: reportDetailId,
  }));
  return useStoredRecord({
    id: reportId,
    ...held,
    load: actions.getReportDetail,
    clear: actions.clearEstateReportDetail,
  });
}

export function useTakeLookInfo(id: string | undefined) {
  const { takeLookInfo, takeLookInfoId } = useSlice('takeLook');
  return useStoredRecord({
    id,
    heldId: takeLookInfoId,
    record: takeLookInfo,
    load: actions.getTakeLookDetailInfo,
    clear: actions.clearTakeLookDetailInfo,
  });
}

/** With `isDeal` its status tells how far the whole deal has come. */
export function useSubscribeDetail(id: string, isDeal = false) {
  const held = usePart('estateOperation', ({ subscribeDetail, subscribeDetailId }) => ({
    record: subscribeDetail,
    heldId: subscribeDetailId,
  }));
  return useStoredRecord({
    id: subscribePlace(id, isDeal),
    ...held,
    load: () => actions.getSubscribeDetail(id, isDeal),
    clear: actions.clearEstateDetailInfo,
  });
}

/** A draft signing or a sale. */
export function useSignSaleDetail(id: string, isSale: boolean) {
  const held = usePart('estateOperation', ({ initialInfo, initialInfoId }) => ({
    record: initialInfo,
    heldId: initialInfoId,
  }));
  return useStoredRecord({
    id: signSalePlace(id, isSale),
    ...held,
    load: () => (isSale ? actions.estateFinishedSaleDetailInfo : actions.estateDraftDetailInfo)(id),
    clear: actions.clearEstateDetailInfo,
  });
}
