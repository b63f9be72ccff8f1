import { useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { signSalePlace, subscribePlace } from './places';

// The open orders as their pages see them: loaded for the page's own id, and let go with the page.

export function useReportDetail(reportId: string | undefined) {
  const { reportDetail, reportDetailId } = useSlice('estateOperation');
  return useStoredRecord({
    id: reportId,
    heldId: reportDetailId,
    record: reportDetail,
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

/** `isAgent` shows how far the whole deal has come. */
export function useSubscribeDetail(id: string, isAgent = false) {
  const { subscribeDetail, subscribeDetailId } = useSlice('estateOperation');
  return useStoredRecord({
    id: subscribePlace(id, isAgent),
    heldId: subscribeDetailId,
    record: subscribeDetail,
    load: () => actions.getSubscribeDetail(id, isAgent),
    clear: actions.clearEstateDetailInfo,
  });
}

/** A draft signing or a sale. */
export function useSignSaleDetail(id: string, isSale: boolean) {
  const { initialInfo, initialInfoId } = useSlice('estateOperation');
  return useStoredRecord({
    id: signSalePlace(id, isSale),
    heldId: initialInfoId,
    record: initialInfo,
    load: () => (isSale ? actions.estateFinishedSaleDetailInfo : actions.estateDraftDetailInfo)(id),
    clear: actions.clearEstateDetailInfo,
  });
}
